import { localAction } from '../request/localAction';
import { requestSlice } from '../request/requestSlice';

export type Drafts = Partial<Record<string, unknown>>;

/** Stores a draft under its key. Without a value the draft is forgotten, since it was saved or thrown away. */
export const keepDraft = localAction<{ key: string; value?: unknown }>('KEEP_DRAFT');

/** The key of the mark that a draft is being saved. */
export const savingKeyOf = (key: string) => `saving ${key}`;

/** The key under which `makeRecord` remembers what a form has sent last, for as long as there is a draft. */
export const sentKeyOf = (key: string) => `sent ${key}`;

/** Whether a draft says anything new. A text that is empty, or typed back to what stood there before, does not. */
function isTyped(draft: unknown) {
  const { value, over } = (draft ?? {}) as { value?: unknown; over?: unknown };
  return !!draft && (value === undefined || value !== over);
}

/** The drafts that somebody would miss if they were lost. */
export const typedIn = (drafts: Drafts) =>
  Object.entries(drafts).filter(([key, draft]) => !/^(saving|sent) /.test(key) && isTyped(draft));

/**
 * What a person has typed and not saved, under a key that says what it is about, such as "diagnosis 1001". It is
 * in the store and not in a page, so that the next visit finds it whatever becomes of the page. `keptDrafts`
 * brings it over a restart of the app.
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
