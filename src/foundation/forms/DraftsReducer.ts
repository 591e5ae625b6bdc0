import { localAction } from '../request/localAction';
import { requestSlice } from '../request/requestSlice';

export type Drafts = Partial<Record<string, unknown>>;

/** Without a value what was typed under the key is saved, or thrown away. */
export const keepDraft = localAction<{ key: string; value?: unknown }>('KEEP_DRAFT');

/** Marks a draft that is being saved. */
export const savingKeyOf = (key: string) => `saving ${key}`;

/** Holds what has gone out of a draft: see `makeRecord`. It is kept as long as the draft, and ends with it. */
export const sentKeyOf = (key: string) => `sent ${key}`;

/** Typed back to what stood there, or emptied, it is nothing any more. */
function isTyped(draft: unknown) {
  const { value, over } = (draft ?? {}) as { value?: unknown; over?: unknown };
  return !!draft && (value === undefined || value !== over);
}

/** What somebody would miss. */
export const typedIn = (drafts: Drafts) =>
  Object.entries(drafts).filter(([key, draft]) => !/^(saving|sent) /.test(key) && isTyped(draft));

/**
 * What a person has typed and not saved, by what it is about, such as "diagnosis 1001". In the store and not in a
 * page: whatever becomes of the page, it is there at the next visit. `keptDrafts` brings it over a restart of the app.
 */
export const DraftsReducer = requestSlice([], {
  initial: {} as Drafts,
  on: {
    [keepDraft.type]: (_, { payload: { key, value } }: ReturnType<typeof keepDraft>) => ({
      ...(value === undefined && { [sentKeyOf(key)]: undefined }),
      [key]: value,
    }),
  },
});
