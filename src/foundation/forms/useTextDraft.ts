import { bothTexts } from '../request/laidOver';
import { useDraft } from './useDraft';

interface Draft {
  text: string;
  /** The stored text over which it was typed. */
  over: string;
}

/** A stored text that is being changed. */
export function useTextDraft(key: string, stored: string) {
  const [draft, setDraft] = useDraft<Draft>(key);
  const text = draft?.text ?? stored;
  return {
    text,
    isTyped: !!draft,
    over: draft?.over,
    type: (typed: string) => setDraft((held) => ({ text: typed, over: held?.over ?? stored })),
    /** The stored text has changed meanwhile: the writer decides. */
    showBoth: (now: string) => setDraft({ text: bothTexts(now, text), over: now }),
    discard: () => setDraft(undefined),
  };
}
