import type { Drafts } from '@/foundation/forms/DraftsReducer';
import { hasUnsavedWords } from '../rules/hasUnsavedWords';

/** About any visit. The key of each draft names its own. */
export const hasAnyUnsavedWords = (drafts: Drafts) =>
  Object.keys(drafts)
    .flatMap((key) => key.match(/\d+/) ?? [])
    .some((appointmentId) => hasUnsavedWords(drafts, { appointmentId: Number(appointmentId) }));
