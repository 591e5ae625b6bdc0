import type { Edited } from './useDraft';

type Fields = Record<string, unknown>;

const isEdited = (draft: unknown): draft is Edited<unknown> =>
  typeof draft === 'object' && !!draft && 'value' in draft && 'over' in draft;

/** More was typed while `sent` was being saved: what has been saved is what stands there now. */
export function rebased(draft: unknown, sent: unknown) {
  if (!isEdited(draft) || !isEdited(sent)) return draft;
  if (typeof sent.value !== 'object' || !sent.value) return { ...draft, over: sent.value };
  // A form: the fields that are saved are no edits any more.
  const saved = sent.value as Fields;
  const left = Object.entries(draft.value as Fields).filter(([name, value]) => saved[name] !== value);
  const stands = { ...(draft.over as Fields), ...saved };
  const over = left.map(([name]) => [name, stands[name]]);
  return left.length > 0 ? { value: Object.fromEntries(left), over: Object.fromEntries(over) } : undefined;
}
