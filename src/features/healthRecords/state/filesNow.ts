import { bodyInTime, send } from '@/foundation/api/send';
import { documentPicker } from '@/platform/documentPicker';
import type { StoredFile } from '@/records';
import { filesOf } from './filesOf';
import { FILE_TIMEOUT_MS, isNew } from './RecordFileUploader';
import type { FormFiles, RecordFile } from './types';

type Holder = Parameters<typeof filesOf>[0];

const namesOf = (files: FormFiles = []) =>
  files.map((file) => (isNew(file) ? `${file.name} ${file.type}` : file.uuid)).join('\n');

export const isSameFiles = (one: FormFiles, other: FormFiles) => namesOf(one) === namesOf(other);

const isIn = (files: RecordFile[], file: RecordFile) =>
  files.some((each) => !isNew(each) && !isNew(file) && each.uuid === file.uuid);

const sizeOfStored = async ({ url }: StoredFile) =>
  (await bodyInTime((await send({ method: 'GET', url })).blob(), FILE_TIMEOUT_MS)).size;

/** The values of the promises that succeed. */
async function fulfilled<Value>(values: Promise<Value>[]) {
  const outcomes = await Promise.allSettled(values);
  return outcomes.flatMap((each) => (each.status === 'fulfilled' ? [each.value] : []));
}

/**
 * The stored files that an earlier try of this form has uploaded. Their size tells them from another phone's files,
 * since a server may rename them. A file that cannot be read counts as another phone's, and is not deleted.
 */
export async function broughtBy(sent: RecordFile[], record: Holder): Promise<StoredFile[]> {
  const sizes = await fulfilled(sent.filter(isNew).map(documentPicker.sizeOf));
  if (sizes.length === 0) return [];
  const others = (filesOf(record) ?? []).filter(
    (file): file is StoredFile => !isNew(file) && !isIn(sent, file),
  );
  const sized = await fulfilled(others.map(async (file) => ({ file, size: await sizeOfStored(file) })));
  return sized.filter(({ size }) => sizes.includes(size)).map(({ file }) => file);
}

/**
 * The files that a record should have: those that it has now, without the ones that were removed in the
 * form, and with the newly picked ones. Files that an earlier try has `brought` are left out, since every
 * picked file is uploaded again.
 *
 * Undefined means that the stored list cannot be read and stays as it is. If the form has changed it, this throws.
 */
export function filesNow(
  chosen: RecordFile[],
  { opened, stored, brought }: { opened: Holder; stored: Holder; brought: RecordFile[] },
): FormFiles {
  const before = filesOf(opened);
  const now = filesOf(stored);
  if (!before || !now) {
    if (!isSameFiles(before, chosen)) throw new Error("The record's files cannot be read");
    return undefined;
  }
  const gone = [...before.filter((file) => !isIn(chosen, file)), ...brought];
  return [...now.filter((file) => !isIn(gone, file)), ...chosen.filter(isNew)];
}
