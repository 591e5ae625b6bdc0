import { parseJson } from '@/foundation/format/parseJson';
import type { StoredFile } from '@/records';
import type { FormFiles } from './types';

const NO_FILES = ['', 'null', '{}'];

/** When a list of files is sent back, the server recognises a stored file only by its `uuid`. */
const canBeKept = (file: StoredFile | null): file is StoredFile => !!file?.uuid;

/** All files of a record of any kind, or undefined if even one of them cannot be read. */
export function filesOf(record?: {
  id: number;
  imageUrl?: string | null;
  fileUrl?: string | null;
}): FormFiles {
  const text = String(record?.imageUrl ?? record?.fileUrl ?? '');
  if (NO_FILES.includes(text.trim())) return [];
  const entries = parseJson<(StoredFile | null)[]>(text);
  const files = Array.isArray(entries) ? entries.filter((file) => file != null) : [null];
  if (!files.every(canBeKept)) return undefined;
  // These members alone: with a `uri` a stored file would pass for one picked on this phone.
  return files.map(({ contentType, fileName, url, uuid }) => ({
    contentType,
    fileName,
    url: url ?? '',
    uuid,
  }));
}
