import { useEffect } from 'react';
import { logEvent } from '@/platform/analytics';

/** Tells analytics of the screen, once for each visit. */
export function useScreenView(screenName: string) {
  useEffect(() => logEvent('screen_view', { screen_name: screenName }), [screenName]);
}
