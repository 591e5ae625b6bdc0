import { useEffect, useEffectEvent } from 'react';
import { announceTitle } from '@/foundation/announce';
import { focus } from '@/platform/focus';

/** Takes the focus to the top whenever another page or step shows. A step has a `title` for a phone to speak. */
export function useFocusOnPage(pageOrStep: unknown, title?: string) {
  const moveToPage = useEffectEvent(() => {
    focus.moveToPage();
    if (title) announceTitle(title);
  });
  useEffect(() => moveToPage(), [pageOrStep]);
}
