import type { RecordKind } from '@/records';

/** The key of what a patient has changed in a stored record. */
export const recordDraftKey = (kind: RecordKind, id: number) => `${kind} ${id}`;
