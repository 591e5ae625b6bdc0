/** Uploads pictures of patients, doctors and certificates: each is announced, sent and confirmed. */
import type { ImageUploadAddress } from '@/records';
import { signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource, type Call } from '../http/resource';
import type { Account, Person, State } from '../model/State';
import { found, invalid } from '../refusals';
import { fileAddress } from '../views/addresses';
import { announceFile } from './files';

export const profilePictures = resource({
  'PUT /api/patient/imageUpload': 'patient',
  'PUT /api/patient/imageUploadStatus': 'patient',
  'DELETE /api/patient/profileImage': 'patient',
  'PUT /api/doctor/imageUpload': 'doctor',
  'PUT /api/doctor/imageUploadStatus': 'doctor',
  'DELETE /api/doctor/profileImage': 'doctor',
  'PUT /api/certification/imageUpload': 'doctor',
  'PUT /api/certification/imageUploadStatus': 'doctor',
});

/**
 * `picture` is the id of the file in use, and `announcedPicture` that of a file promised but not
 * yet confirmed. Accounts and certificates both fit this type.
 */
type Pictured = Pick<Account, 'picture' | 'announcedPicture'>;

/**
 * Deletes the old file along with the reference to it; null leaves no picture. The new id must
 * differ from the current one, or the file just set would be gone.
 */
export function replacePicture(state: State, pictured: Pictured, fileId: string | null) {
  if (pictured.picture) state.files.delete(pictured.picture);
  pictured.picture = fileId;
}

/** `ownedBy` gives the caller's own account or certificate, or nothing if the id is not one of his. */
function serveUploads<Owner extends Person>(
  base: string,
  signedIn: (c: Call) => Owner,
  ownedBy: (owner: Owner, id: number) => Pictured | undefined,
) {
  profilePictures.put(`${base}/imageUpload`, async (c) => {
    const owner = signedIn(c);
    const body = await input.jsonBody(c);
    const pictured = found(ownedBy(owner, input.wholeNumber(body.id)));
    // A second announcement replaces the first, whose file can then no longer be confirmed. The
    // current picture stays in use meanwhile.
    pictured.announcedPicture = announceFile(c.var.state, input.oneOf(['image/jpeg'])(body.contentType));
    return c.json<ImageUploadAddress>({ presignedUrl: fileAddress(c, pictured.announcedPicture) });
  });

  profilePictures.put(`${base}/imageUploadStatus`, (c) => {
    const pictured = found(ownedBy(signedIn(c), input.wholeNumber(c.req.query('id'))));
    const fileId = pictured.announcedPicture;
    // The file entry exists from the announcement on, but confirming needs its bytes. A status
    // other than `true` is refused in the same way and leaves the announcement standing.
    if (c.req.query('status') !== 'true' || !fileId || !c.var.state.files.get(fileId)?.bytes) {
      throw invalid('The picture has not arrived.', 'لم تصل الصورة.');
    }
    replacePicture(c.var.state, pictured, fileId);
    // Without this, a repeated confirmation would make `replacePicture` delete the very file it
    // sets.
    pictured.announcedPicture = null;
    return c.json(DONE);
  });
}

for (const [base, signedIn] of [
  ['/api/patient', signedInPatient],
  ['/api/doctor', signedInDoctor],
] as const) {
  // A person has one picture, so the only id accepted is his own; another leads to a refusal by
  // `found`.
  serveUploads<Person>(base, signedIn, (person, id) => (id === person.id ? person.account : undefined));
  profilePictures.delete(`${base}/profileImage`, (c) => {
    // No id is needed here, since the picture is taken from the caller's account.
    replacePicture(c.var.state, signedIn(c).account, null);
    return c.json(DONE);
  });
}

// A doctor can have several certificates, so the id selects one, and only among his own.
serveUploads('/api/certification', signedInDoctor, ({ certificates }, wanted) =>
  certificates.find(({ id }) => id === wanted),
);
