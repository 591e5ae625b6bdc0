import { useEffect } from 'react';
import { announce } from '@/foundation/announce';
import { useIsPageInView } from './useIsPageInView';

/** Has a phone say what comes up or changes on the page in view. A browser's screen reader goes by the role. */
export function useSpoken(text: string) {
  const isPageInView = useIsPageInView();
  useEffect(() => {
    if (text && isPageInView) announce(text);
  }, [text, isPageInView]);
}
