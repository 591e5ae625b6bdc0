import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether no other page covers the one that holds the caller. What stands beside the pages is always in view. */
export function useIsPageInView() {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, onChange));
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
