import { useState } from 'react';
import { editableHtml, storedHtml } from '../shared/recordHtml';

/**
 * What stands in an editor, beside the stored text. Until the doctor has typed, it follows that text; from then on
 * nothing but `discard` replaces it. Each `opening` is a new surface.
 */
export function useDraft(stored: string) {
  const editable = editableHtml(stored);
  const [typed, setTyped] = useState<string>();
  const [opening, setOpening] = useState({ count: 0, html: editable });
  const reopen = () => setOpening({ count: opening.count + 1, html: editable });
  if (typed === undefined && opening.html !== editable) reopen();

  const html = storedHtml(typed ?? stored);
  return {
    opening,
    html,
    isUnsaved: html !== storedHtml(stored),
    change: setTyped,
    discard() {
      setTyped(undefined);
      reopen();
    },
  };
}
