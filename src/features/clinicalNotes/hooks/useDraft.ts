import { useState } from 'react';
import { editableHtml, storedHtml } from '../shared/recordHtml';

/**
 * What stands in an editor, beside the stored text. It follows that text, which a call may have changed, unless it
 * holds words of the doctor's that are not saved. Each `opening` is a new surface.
 */
export function useDraft(stored: string) {
  const [typed, setTyped] = useState<string>();
  const [sent, setSent] = useState<string>();
  const [opening, setOpening] = useState({ count: 0, html: editableHtml(stored) });
  function discard() {
    setTyped(undefined);
    setOpening({ count: opening.count + 1, html: editableHtml(stored) });
  }

  const saved = storedHtml(stored);
  const html = typed === undefined ? saved : storedHtml(typed);
  const [savedBefore, setSavedBefore] = useState(saved);
  if (saved !== savedBefore) {
    setSavedBefore(saved);
    // Our own save is no news: what was deleted while it ran stays deleted.
    if (typed === undefined || (html === savedBefore && saved !== sent)) discard();
  }

  return {
    opening,
    html,
    isUnsaved: html !== saved,
    change: setTyped,
    markSent: () => setSent(html),
    discard,
  };
}
