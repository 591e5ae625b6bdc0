import { useEffect, useEffectEvent } from 'react';
import { announceTitle } from '@/foundation/announce';
import { focus } from '@/platform/focus';
import { useIsPageInView } from './useIsPageInView';

/**
 * Takes the focus to the top whenever another page or step shows. A step has a `title` for a phone to speak. One that
 * changes under another page leaves the focus there.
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
