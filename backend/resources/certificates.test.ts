/*
 * Follows one certificate from creation to deletion, and checks that other doctors can't touch it
 * and that its picture address comes only from an upload. The steps build on each other, so their
 * order matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { DoctorCertification, ImageUploadAddress } from '@/records';
import { HANA, OMAR } from '../seeds/doctorTable';
import { testServer } from '../testing/testServer';

const UPDATE = 'PUT /api/certification/doctor/update/';
const ANNOUNCE = 'PUT /api/certification/imageUpload';

test('only its own doctor can change a certificate, and only an upload gives it a picture', async (t) => {
  const { answer, refusal } = testServer(t);
  const as = HANA;
  // The doctor and the picture address are deliberately foreign; the answer must show Hana as
  // owner and an empty address instead.
  const fields = {
    doctorId: OMAR,
    title: 'Diploma',
    year: 2020,
    uploadLocation: 'https://elsewhere.example',
  };
  const made = await answer<DoctorCertification>('POST /api/certification/doctor/add/', { as, body: fields });
  const { id } = made;
  assert.deepEqual(made, { ...fields, id, doctorId: HANA, uploadLocation: '' });

  const announced = { id, contentType: 'image/jpeg' };
  // To Omar the certificate doesn't exist: announcing a picture, updating and deleting all give
  // 404.
  await refusal(404, ANNOUNCE, { as: OMAR, body: announced });
  await refusal(404, UPDATE, { as: OMAR, body: made });
  await refusal(404, `DELETE /api/certification/delete/${id}`, { as: OMAR });
  await refusal(400, UPDATE, { as, body: { ...made, title: 'Other', year: 1949 } });

  // A picture takes three steps: announcing it yields an address, the data is put there without
  // signing in, and the last call reports that the upload worked.
  const { presignedUrl } = await answer<ImageUploadAddress>(ANNOUNCE, { as, body: announced });
  await answer(`PUT ${presignedUrl}`, { body: 'pixels', headers: { 'content-type': 'image/jpeg' } });
  await answer(`PUT /api/certification/imageUploadStatus?status=true&id=${id}`, { as });
  const changed = await answer(UPDATE, { as, body: { ...fields, id, year: 2021 } });
  // The update again sent the foreign address and doctor, yet only the year changes and the
  // uploaded picture stays.
  assert.deepEqual(changed, { ...made, year: 2021, uploadLocation: presignedUrl });

  await answer(`DELETE /api/certification/delete/${id}`, { as });
  // Deleting the certificate removes its picture as well.
  await refusal(404, `GET ${presignedUrl}`);
});
