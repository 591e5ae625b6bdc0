import { useEffect, useEffectEvent } from 'react';
import { announceTitle } from '@/foundation/announce';
import { focus } from '@/platform/focus';
import { useIsPageInView } from './useIsPageInView';

/**
 * Moves the focus to the top whenever another page or step shows. Give a step a `title`, which a phone's screen
 * reader then says. While another page covers the caller's, the focus does not move.
 */
export function useFocusOnPage(pageOrStep: unknown, title?: string) {
  const isPageInView = useIsPageInView();
  const moveToPage = useEffectEvent(() => {
    if (!isPageInView) return;
    focus.moveToPage();
    if (title) announceTitle(title);
  });
  useEffect(() => moveToPage(), [pageOrStep]);
}
