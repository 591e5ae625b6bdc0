import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { HeaderParams } from '@/foundation/routes';

/** For a route whose header is `onlyWhenAsked`: hides it while a panel with its own title and way back shows. */
export function useHeaderShown(shown: boolean) {
  const navigation = useNavigation<{ setParams(params: HeaderParams): void }>();
  const { headerShown }: HeaderParams = useRoute().params ?? {};
  useEffect(() => {
    if (headerShown !== shown) navigation.setParams({ headerShown: shown });
  }, [navigation, headerShown, shown]);
  // What is drawn now. It follows `shown` one drawing later.
  return headerShown;
}
