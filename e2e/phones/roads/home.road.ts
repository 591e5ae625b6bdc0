import assert from 'node:assert/strict';
import type { PatientReview } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const { patient } = demoAccounts;
const MINUTE = 60_000;

road('a patient sees past visits leave the home page, and reviews one', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: patient });
  const nextCard = (place: string) => phone.button(`${phone.t('profileScreen:nextCard')}, ${place}`);
  await nextCard('1/6').waitFor();
  await phone.wait(45 * MINUTE);
  await nextCard('1/4').waitFor();

  await phone.open('Encounter-Review', { appointmentId: 1011, doctorId: 22 });
  await phone
    .role('radio', `1 ${phone.t('rating:outOfFive')}`)
    .nth(0)
    .click();
  await phone.press('encounterScr:resubmit');
  await phone.press('AppointmentsScreen:noThanks');
  await phone.onRoute('Profile');
  const review = await api<PatientReview>(patient, 'GET', '/api/appointment/rating/get/1011');
  assert.deepEqual([review.callQuality, review.punctuality], [1, 4]);
});
