import type { RecordKind } from '@/records';

/** The draft key of the form that changes a stored record. */
export const recordDraftKey = (kind: RecordKind, id: number) => `${kind} ${id}`;
