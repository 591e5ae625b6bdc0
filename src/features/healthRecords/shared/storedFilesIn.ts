import { parseJson } from '@/foundation/format/parseJson';
import type { StoredFile } from '@/records';

/** The files in a record's `imageUrl` or `fileUrl`, for a `FileList`. A file without an address is left out. */
export function storedFilesIn(text: string | null | undefined): StoredFile[] {
  const entries = parseJson<(StoredFile | null)[]>(text);
  return Array.isArray(entries) ? entries.filter((file): file is StoredFile => !!file?.url) : [];
}
