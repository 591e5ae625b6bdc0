import assert from 'node:assert/strict';
import { CRITERIA } from '@/features/reviews/state/criteria';
import type { PatientReview } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';

const amal = demoAccounts.patient;
const STORED = '/api/appointment/rating/get/1010';
const ADD = /rating\/add/;

const star = (phone: Phone, row: number, stars: number) =>
  phone.page
    .getByRole('radiogroup', { name: phone.t(CRITERIA[row]!.label).trim() })
    .getByRole('radio', { name: `${stars} ${phone.t('rating:outOfFive')}` });

async function rate(phone: Phone, rows: number[]) {
  for (const [row, stars] of rows.entries()) await star(phone, row, stars).click();
}

async function openReview(phone: Phone) {
  await phone.open('Appointments', { screen: 'AppointmentDetails', params: { appointmentId: 1010 } });
  await phone.press('OnboardingWizard:review');
}

journey('a patient sends a review after a refusal, and changes it later', async ({ openPhone, api }) => {
  const phone = await openPhone({ as: amal });
  const comment = phone.field(phone.t('AppointmentDetails:shareYourComments'));
  await openReview(phone);
  await rate(phone, [4, 5, 3, 5, 1]);
  await checkPage(phone, 'review');
  await phone.press('encounterScr:submit');
  await phone.text('Please rate all feedbacks!').waitFor();
  await star(phone, 5, 2).click();
  await comment.fill('x'.repeat(251));
  await phone.see('encounterScr:commentTooLong');
  await phone.screenshot('review-too-long');
  await comment.fill('x'.repeat(250));
  // Opening the review again, as a notification does, closes the open page. The comment must survive that.
  await openReview(phone);
  assert.equal((await comment.inputValue()).length, 250);

  const refusal = { status: 400, json: { error: 'invalid', message: 'Not now' } };
  await phone.page.route(ADD, (route) => route.fulfill(refusal), { times: 1 });
  await phone.press('encounterScr:submit');
  await phone.text('Not now').waitFor();
  await phone.press('encounterScr:submit');
  await phone.see('encounterScr:reviewSubmitSuccess');
  await phone.see('AppointmentsScreen:recommendVireta');
  await checkPage(phone, 'rate-us');
  await phone.press('AppointmentsScreen:noThanks');
  await phone.onRoute('Profile');

  await openReview(phone);
  await star(phone, 0, 1).click();
  await comment.fill('');
  await phone.press('encounterScr:resubmit');
  await phone.see('encounterScr:reviewUpdateSuccess');
  await phone.onRoute('Profile');
  const { ratingId, ...review } = await api<PatientReview>(amal, 'GET', STORED);
  assert.deepEqual(review, {
    appointmentId: 1010,
    doctorId: 21,
    callQuality: 1,
    accurateDiagnosis: 5,
    effectiveness: 3,
    effectiveAnswering: 5,
    punctuality: 1,
    problemExplanation: 2,
    comments: null,
  });
});

journey(
  'a patient whose review got no answer changes it by the next try',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: { date: JSON.stringify(new Date()) } });
    await phone.open('Encounter-Review', { appointmentId: 1011, doctorId: 22 });
    await star(phone, 0, 2).click();
    await holdNext(phone.page, /rating\/update/);
    await phone.press('encounterScr:resubmit');
    await phone.press('encounterScr:cancel');
    await phone.onRoute('Profile');

    await openReview(phone);
    await star(phone, 0, 1).waitFor();
    assert.equal(await phone.page.getByRole('radio', { checked: true }).count(), 0);
    await rate(phone, [3, 3, 3, 3, 3, 3]);
    await loseAnswer(phone, ADD);
    await phone.page.route(/rating\/get/, connectionLost, { times: 1 });
    await phone.press('encounterScr:submit');
    await phone.see('Generic:outcomeUnknown');
    await star(phone, 0, 5).click();
    await phone.press('encounterScr:resubmit');
    await phone.see('encounterScr:reviewUpdateSuccess');
    assert.equal((await api<PatientReview>(amal, 'GET', STORED)).callQuality, 5);
  },
  { languages: ['en'] },
);

journey(
  'a patient can change a review that the app could not read',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal, stored: { date: JSON.stringify(new Date()) } });
    const unread = () => phone.page.route(/rating\/get/, connectionLost, { times: 1 });
    const callQuality = async () =>
      (await api<PatientReview>(amal, 'GET', STORED.replace('1010', '1011'))).callQuality;

    await unread();
    await phone.open('Encounter-Review', { appointmentId: 1011, doctorId: 22 });
    await rate(phone, [1, 1, 1, 1, 1, 1]);
    await phone.page.route(ADD, (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
    await phone.press('encounterScr:submit');
    await phone.onRoute('Profile');
    assert.equal(await callQuality(), 1);

    await unread();
    await phone.open('Encounter-Review', { appointmentId: 1011, doctorId: 22 });
    await rate(phone, [2, 2, 2, 2, 2, 2]);
    await phone.press('encounterScr:submit');
    await phone.press('encounterScr:resubmit');
    await phone.onRoute('Profile');
    assert.equal(await callQuality(), 2);
  },
  { languages: ['en'] },
);
