/*
 * Checks what a profile update may change and follows a picture from its announcement to its
 * removal. The tests send requests to a fresh server and read the profile back to see what was
 * stored. Fields that a client must not set are sent on purpose, so that their unchanged values
 * show they were ignored.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { DoctorDTO, DoctorProfile, ImageUploadAddress, PatientProfile } from '@/records';
import { demoAccounts } from '../demoAccounts';
import { MINUTE } from '../model/time';
import { OMAR } from '../seeds/doctorTable';
import { AMAL, KARIM } from '../seeds/seedPatients';
import { testServer } from '../testing/testServer';

const PROFILE = 'GET /api/patient/profile/';
const UPDATE = 'PUT /api/patient/update/';

test('a profile update saves the personal fields and nothing else, whole or not at all', async (t) => {
  const { answer, refusal } = testServer(t);
  const before = await answer<PatientProfile>(PROFILE, { as: AMAL });
  const settings = { emailNotifications: true, smsNotifications: false };
  const edited = {
    ...before,
    lastName: 'Salem',
    weight: 60.5,
    user: { ...before.user, langKey: 'ar', settings },
  };
  // Dates put the day first, so the first case is 30 February, which does not exist. Each case
  // spoils one field of an otherwise valid update.
  for (const wrong of [{ dateOfBirth: '30-02-1991' }, { dateOfBirth: '01-01-2031' }, { firstName: ' ' }]) {
    await refusal(400, UPDATE, { as: AMAL, body: { ...edited, ...wrong } });
  }
  // Balance, phone number and email are not open to this update, nor are the id and role added
  // below. The profile read back must equal `edited`, which has none of these values.
  const user = { ...edited.user, balance: 9999, phoneNumber: '+218915550000', email: 'a@example.com' };
  await answer(UPDATE, { as: AMAL, body: { ...edited, id: 12, role: 'ROLE_DOCTOR', user } });
  assert.deepEqual(await answer(PROFILE, { as: AMAL }), edited);
});

test('an account without a phone number can add one that nobody else has', async (t) => {
  const { answer, refusal } = testServer(t);
  // No last name is sent: the update fills it in from the stored profile.
  const giving = (phoneNumber: string) => ({ as: KARIM, body: { firstName: 'K', user: { phoneNumber } } });
  // This number belongs to another account.
  await refusal(409, UPDATE, giving(demoAccounts.patient.phone));
  assert.equal(
    (await answer<PatientProfile>(UPDATE, giving('+218915550000'))).user.phoneNumber,
    '+218915550000',
  );
});

test("a doctor's update keeps the Arabic words of the fields that did not change", async (t) => {
  const { answer } = testServer(t);
  const headers = { langKey: 'ar' };
  // The doctor's own profile gives the English name even to an Arabic request, so sending it back
  // looks like no change. The public view below gives the Arabic one.
  const own = await answer<DoctorProfile>('GET /api/doctor/fullProfile', { as: OMAR, headers });
  // The commission rate is sent as 0 but must stay 20.
  const body = { ...own, biography: 'New words.', commissionRate: 0 };
  assert.equal(
    (await answer<DoctorProfile>('PUT /api/doctor/update', { as: OMAR, body })).commissionRate,
    20,
  );
  const seen = await answer<DoctorDTO>(`GET /api/doctor/get/${OMAR}`, { headers });
  // The name kept its Arabic spelling, while the new biography appears as typed, because an edit
  // replaces the text of both languages.
  assert.deepEqual([own.firstName, seen.firstName, seen.biography], ['Omar', 'عمر', 'New words.']);
});

test('a picture is announced, sent once and in time, confirmed, and removed', async (t) => {
  const { answer, refusal, send, wait } = testServer(t);
  const as = AMAL;
  const announce = async () => {
    const body = { id: AMAL, contentType: 'image/jpeg' };
    return (await answer<ImageUploadAddress>('PUT /api/patient/imageUpload', { as, body })).presignedUrl;
  };
  const picture = { body: 'pixels', headers: { 'content-type': 'image/jpeg' } };
  const CONFIRM = `PUT /api/patient/imageUploadStatus?status=true&id=${AMAL}`;
  const late = await announce();
  // Eleven minutes is past the time an announced address accepts a picture.
  wait(11 * MINUTE);
  await refusal(409, `PUT ${late}`, picture);

  const address = await announce();
  // Announced but not sent, so there is nothing to confirm yet.
  await refusal(400, CONFIRM, { as });
  // The wrong content type is refused without using up the address, as the next request shows.
  // After that one success, a second sending is refused.
  await refusal(400, `PUT ${address}`, { ...picture, headers: { 'content-type': 'text/html' } });
  await answer(`PUT ${address}`, picture);
  await refusal(409, `PUT ${address}`, picture);
  await answer(CONFIRM, { as });
  assert.equal((await answer<PatientProfile>(PROFILE, { as })).user.imageUrl, address);
  assert.equal(await (await send(`GET ${address}`)).text(), 'pixels');

  await answer('DELETE /api/patient/profileImage/', { as });
  assert.equal((await answer<PatientProfile>(PROFILE, { as })).user.imageUrl, null);
  // Removing the picture deletes the file as well, so its old address leads nowhere.
  await refusal(404, `GET ${address}`);
});
