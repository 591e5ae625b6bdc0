import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { HeaderParams } from '@/foundation/routes';

/**
 * Hides the page's header while a panel with its own title and way back shows. The page's route in
 * `navigation/stacks` must have `onlyWhenAsked`.
 */
export function useHeaderShown(shown: boolean) {
  const navigation = useNavigation<{ setParams(params: HeaderParams): void }>();
  const { headerShown }: HeaderParams = useRoute().params ?? {};
  useEffect(() => {
    if (headerShown !== shown) navigation.setParams({ headerShown: shown });
  }, [navigation, headerShown, shown]);
  // We return what is drawn now, which follows `shown` one render later.
  return headerShown;
}
