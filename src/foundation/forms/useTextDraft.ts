import { useEffect } from 'react';
import { bothTexts } from '../request/laidOver';
import { useDraft, type Edited } from './useDraft';

/** A stored text, and what somebody changes in it. Typed back to what stood there, it counts as unchanged. */
export function useTextDraft(key: string, stored: string) {
  const [draft, setDraft] = useDraft<Edited<string>>(key);
  const isTyped = !!draft && draft.value !== draft.over && draft.value !== stored;
  const text = isTyped ? draft.value : stored;

  // The draft was saved, but the app was ended before the answer came.
  const isStored = !!draft && draft.value === stored && draft.over !== stored;
  useEffect(() => {
    if (isStored) setDraft(undefined);
  }, [isStored, setDraft]);

  return {
    text,
    isTyped,
    /** Whether somebody has typed, even if he typed it back to what stood there. */
    isHeld: !!draft,
    over: isTyped ? draft.over : undefined,
    type: (value: string) => setDraft((held) => ({ value, over: isTyped && held ? held.over : stored })),
    /** For a text that was changed elsewhere meanwhile: shows both versions, for the writer to decide. */
    showBoth: (now: string) => setDraft({ value: bothTexts(now, text), over: now }),
    discard: () => setDraft(undefined),
  };
}
