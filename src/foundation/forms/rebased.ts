import type { Edited } from './useDraft';

type Fields = Record<string, unknown>;

const isEdited = (draft: unknown): draft is Edited<unknown> =>
  typeof draft === 'object' && !!draft && 'value' in draft && 'over' in draft;

/**
 * What is left of a draft after `sent`, an earlier state of it, was saved while the user went on typing. The
 * saved values are now the ones that he is changing.
 */
export function rebased(draft: unknown, sent: unknown) {
  if (!isEdited(draft) || !isEdited(sent)) return draft;
  if (typeof sent.value !== 'object' || !sent.value) return { ...draft, over: sent.value };
  // In a form, a field that is saved as it stands is no edit any more.
  const saved = sent.value as Fields;
  const left = Object.entries(draft.value as Fields).filter(([name, value]) => saved[name] !== value);
  const stands = { ...(draft.over as Fields), ...saved };
  const over = left.map(([name]) => [name, stands[name]]);
  return left.length > 0 ? { value: Object.fromEntries(left), over: Object.fromEntries(over) } : undefined;
}
