import { useEffect, useEffectEvent } from 'react';
import { announceTitle } from '@/foundation/announce';
import { focus } from '@/platform/focus';
import { useIsPageInView } from './useIsPageInView';

/**
 * Moves the focus to the top whenever another page or step shows. Give a step a `title`, which a phone's screen
 * reader then says. If another page covers this one, the focus stays there.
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
