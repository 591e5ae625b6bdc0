import { localAction } from '../request/localAction';
import { requestSlice } from '../request/requestSlice';

export type Drafts = Partial<Record<string, unknown>>;

/** Without a value what was typed under the key is saved, or thrown away. */
export const keepDraft = localAction<{ key: string; value?: unknown }>('KEEP_DRAFT');

/**
 * What a person has typed and not saved, by what it is about, such as "diagnosis 1001". In the store and not in a
 * page: whatever becomes of the page, it is there at the next visit. The sign-out ends it.
 */
export const DraftsReducer = requestSlice([], {
  initial: {} as Drafts,
  on: {
    [keepDraft.type]: (_, { payload }: ReturnType<typeof keepDraft>) => ({ [payload.key]: payload.value }),
  },
});
