import { useEffect } from 'react';
import { bothTexts } from '../request/laidOver';
import { useDraft, type Edited } from './useDraft';

/** A stored text that is being changed. What is typed back to what stood there is no change. */
export function useTextDraft(key: string, stored: string) {
  const [draft, setDraft] = useDraft<Edited<string>>(key);
  const isTyped = !!draft && draft.value !== draft.over && draft.value !== stored;
  const text = isTyped ? draft.value : stored;

  // It was saved, and the app was ended before it heard so.
  const isStored = !!draft && draft.value === stored && draft.over !== stored;
  useEffect(() => {
    if (isStored) setDraft(undefined);
  }, [isStored, setDraft]);

  return {
    text,
    isTyped,
    /** Somebody has typed, be it back to what stood there. */
    isHeld: !!draft,
    over: isTyped ? draft.over : undefined,
    type: (value: string) => setDraft((held) => ({ value, over: isTyped && held ? held.over : stored })),
    /** The stored text has changed meanwhile: the writer decides. */
    showBoth: (now: string) => setDraft({ value: bothTexts(now, text), over: now }),
    discard: () => setDraft(undefined),
  };
}
