import { useEffect } from 'react';
import { announce } from '@/foundation/announce';
import { useIsPageInView } from './useIsPageInView';

/** Has a phone speak what has come up or changed on the page in view. A browser hears it by its role. */
export function useSpoken(text: string) {
  const isPageInView = useIsPageInView();
  useEffect(() => {
    if (text && isPageInView) announce(text);
  }, [text, isPageInView]);
}
