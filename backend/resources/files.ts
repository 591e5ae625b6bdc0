/** Plays the object storage: the address, which nobody can guess, is all the permission there is. */
import { randomUUID } from 'node:crypto';
import { DONE, resource } from '../http/resource';
import type { State } from '../model/State';
import { MINUTE } from '../model/time';
import { found, invalid, Refusal } from '../refusals';

export const files = resource();

const UPLOAD_TIME = 10 * MINUTE;
/** The browser opens these types, and downloads all others. An SVG can carry a script, so it is left out. */
const SHOWN_IN_PLACE = /^(image\/(?!svg)|audio\/|video\/|application\/pdf$)/;

/** Registers a file that is about to be uploaded, and returns its id. */
export function announceFile(state: State, contentType: string) {
  const id = randomUUID();
  state.files.set(id, { contentType, uploadBy: Date.now() + UPLOAD_TIME, bytes: null });
  return id;
}

files.put('/files/:id', async (c) => {
  const bytes = await c.req.arrayBuffer();
  const file = found(c.var.state.files.get(c.req.param('id')));
  if (file.bytes || Date.now() > file.uploadBy) {
    throw new Refusal('too_late', {
      en: 'This upload address is no longer valid.',
      ar: 'لم يعد عنوان الرفع هذا صالحًا.',
    });
  }
  if (bytes.byteLength === 0 || c.req.header('content-type') !== file.contentType) throw invalid();
  file.bytes = bytes;
  return c.json(DONE);
});

files.get('/files/:id', (c) => {
  const { bytes, contentType } = found(c.var.state.files.get(c.req.param('id')));
  return c.body(found(bytes), 200, {
    'Content-Type': contentType,
    'Content-Disposition': SHOWN_IN_PLACE.test(contentType) ? 'inline' : 'attachment',
    'X-Content-Type-Options': 'nosniff',
  });
});
