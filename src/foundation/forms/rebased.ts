import type { Edited } from './useDraft';

const isEdited = (draft: unknown): draft is Edited<unknown> =>
  typeof draft === 'object' && !!draft && 'value' in draft && 'over' in draft;

/** More was typed while `sent` was being saved: what has been saved is what stands there now. */
export function rebased(draft: unknown, sent: unknown) {
  if (!isEdited(draft) || !isEdited(sent)) return draft;
  if (typeof sent.value !== 'object' || sent.value instanceof Map) return { ...draft, over: sent.value };
  // A form: the fields that are saved are no edits any more.
  const saved = new Map(Object.entries(sent.value ?? {}));
  const left = Object.entries(draft.value as object).filter(([name, value]) => saved.get(name) !== value);
  return { value: Object.fromEntries(left), over: { ...(draft.over as object), ...sent.value } };
}
