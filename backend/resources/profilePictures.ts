import type { ImageUploadAddress } from '@/records';
import { signedInDoctor, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import type { Account, Person, State } from '../model/State';
import { invalid, notFound } from '../refusals';
import { fileAddress } from '../views/addresses';
import { announceFile } from './files';

export const profilePictures = resource({
  'PUT /api/patient/imageUpload': 'patient',
  'PUT /api/patient/imageUploadStatus': 'patient',
  'DELETE /api/patient/profileImage': 'patient',
  'PUT /api/doctor/imageUpload': 'doctor',
  'PUT /api/doctor/imageUploadStatus': 'doctor',
  'DELETE /api/doctor/profileImage': 'doctor',
});

function ownAccount(person: Person, profileId: unknown) {
  if (input.wholeNumber(profileId) !== person.id) throw notFound();
  return person.account;
}

function replacePicture(state: State, account: Account, fileId: string | null) {
  if (account.picture) state.files.delete(account.picture);
  account.picture = fileId;
}

for (const [base, owner] of [
  ['/api/patient', signedInPatient],
  ['/api/doctor', signedInDoctor],
] as const) {
  profilePictures.put(`${base}/imageUpload`, async (c) => {
    const person = owner(c);
    const body = await input.jsonBody(c);
    const account = ownAccount(person, body.id);
    account.announcedPicture = announceFile(c.var.state, input.oneOf(['image/jpeg'])(body.contentType));
    return c.json<ImageUploadAddress>({ presignedUrl: fileAddress(c, account.announcedPicture) });
  });

  profilePictures.put(`${base}/imageUploadStatus`, (c) => {
    const account = ownAccount(owner(c), c.req.query('id'));
    const fileId = account.announcedPicture;
    if (c.req.query('status') !== 'true' || !fileId || !c.var.state.files.get(fileId)?.bytes) {
      throw invalid('The picture has not arrived.', 'لم تصل الصورة.');
    }
    replacePicture(c.var.state, account, fileId);
    account.announcedPicture = null;
    return c.json(DONE);
  });

  profilePictures.delete(`${base}/profileImage`, (c) => {
    replacePicture(c.var.state, owner(c).account, null);
    return c.json(DONE);
  });
}
