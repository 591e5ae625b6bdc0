import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CommonState } from '../model/State';

const sample = (name: string, contentType: string) => ({
  contentType,
  bytes: new Uint8Array(readFileSync(join(__dirname, '../art', name))).buffer,
  uploadBy: 0,
});
const DOCUMENT = sample('document.pdf', 'application/pdf');
const PICTURE = sample('scan.png', 'image/png');

/** Stores a sample file, a PDF or a picture by its name, and returns its id. */
export function storeSample(files: CommonState['files'], fileName: string) {
  const id = randomUUID();
  files.set(id, { ...(fileName.endsWith('.pdf') ? DOCUMENT : PICTURE) });
  return id;
}
