import { useEffect } from 'react';
import { announce } from '@/foundation/announce';
import { useIsPageInView } from './useIsPageInView';

/**
 * Has a phone's screen reader say a text that appears or changes on the page in view. In a browser the screen
 * reader does so by itself.
 */
export function useSpoken(text: string) {
  const isPageInView = useIsPageInView();
  useEffect(() => {
    if (text && isPageInView) announce(text);
  }, [text, isPageInView]);
}
