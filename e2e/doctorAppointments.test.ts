/*
 * Plays a doctor and his patients on separate phones against one backend and checks that both
 * sides agree on an appointment's status, reason and refund. The doctor approves, declines,
 * cancels, refers or reports on a call, and the patient's page or notification has to follow.
 * Balances are read through the API and not from a page. The last journey delays, refuses or loses
 * answers on purpose, to show that a page keeps to its own appointment. Appointments are addressed
 * by fixed ids, whose starting state the journeys rely on.
 */
import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { AppointmentDTO, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { DAY, MINUTE } from '../backend/model/time';
import { cards, fact, openDetails, pressOnCard, withoutPushes } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey, type Account, type JourneyTools } from './support/journey';
import { loseAnswer } from './support/loseAnswer';
import { shows } from './support/navigators';
import type { Phone } from './support/Phone';

const { doctor: omar, patient: amal } = demoAccounts;
/**
 * The same account data as Amal's except for the phone number, which is enough to sign in as
 * another patient.
 */
const yousef = { ...amal, phone: '+218910000003' };
const NAMES = {
  en: { amal: 'Amal Ben Salem', yousef: 'Yousef Mahdi', omar: 'Omar El Fitouri' },
  ar: { amal: 'أمل بن سالم', yousef: 'يوسف المهدي', omar: 'عمر الفيتوري' },
};

const hasStatus = (phone: Phone, status: TranslationKey) =>
  fact(phone, 'AppointmentDetails:appointmentStatus', phone.t(status));

async function openUpcoming(phone: Phone) {
  await phone.open('Appointments');
  await phone.tab('profileScreen:upcoming').click();
}

/**
 * Needs a dialog that is already open. The list of reasons is opened from inside it, but the
 * choice is then looked up on the whole page.
 */
async function choose(phone: Phone, choice: TranslationKey) {
  await phone.page.getByRole('dialog').getByText(phone.t('Generic:select'), { exact: true }).click();
  await checkPage(phone, 'reasons');
  await phone.text(phone.t(choice)).click();
}

/**
 * Types into the open dialog and confirms it at once. Callers that need a choice from the list
 * must make it before this.
 */
async function giveReason(phone: Phone, reason: string) {
  await phone.page.getByPlaceholder(phone.t('AppointmentDetails:cancellationReason')).fill(reason);
  await phone.press('AppointmentDetails:continue');
}

/**
 * Opens a patient's phone and returns it only after the request to /api/device has been answered,
 * so that the notification a journey waits for later can reach this phone.
 */
async function listeningPatient({ openPhone }: JourneyTools, as: Account) {
  let registered: Promise<unknown> | undefined;
  const phone = await openPhone({
    as,
    // Listening starts before the page loads, or a quick answer could be missed. The promise is
    // stored and not returned: waiting for it inside the hook would hold up the very page that has
    // to send the request.
    before: async (page) => void (registered = page.waitForResponse(/\/api\/device/)),
  });
  await registered;
  return phone;
}

const balanceOf = async ({ api }: JourneyTools, patient: Account) =>
  (await api<PatientProfile>(patient, 'GET', '/api/patient/profile/')).user.balance;

journey(
  'a doctor approves an appointment, joins its call and marks it as conducted',
  async ({ openPhone, backend, api, language }) => {
    // Without camera and microphone an alert would come up, perhaps only over the next page.
    const media: ('camera' | 'microphone')[] = ['camera', 'microphone'];
    const patient = await openPhone({ as: yousef, before: withoutPushes, media });
    const doctor = await openPhone({ as: omar, before: withoutPushes, media });
    await openDetails(patient, 1030);
    await hasStatus(patient, 'appointmentCard:pending');

    await openUpcoming(doctor);
    await pressOnCard(doctor, NAMES[language].yousef, 'appointmentCard:viewDetails');
    await doctor.see('AppointmentDetails:approve');
    // The patient attaches a record while the page is open. It shows as soon as the appointment is read again.
    const attached = { name: 'ECG', description: 'Today', appointment: { appointmentId: 1030 }, patient: {} };
    await api(yousef, 'POST', '/api/genericHealthRecord/', attached);
    await doctor.press('AppointmentDetails:approve');
    await doctor.see('AppointmentDetails:approveSuccess');
    await hasStatus(doctor, 'appointmentCard:approved');
    await doctor.text('ECG').waitFor();
    await doctor.press('Generic:goBack');
    // The list that lies behind the details has to show the new status too, not the one it was
    // loaded with.
    await cards(doctor)
      .filter({ hasText: NAMES[language].yousef })
      .getByText(doctor.t('appointmentCard:approved'))
      .waitFor();

    // Moves the backend's clock on by 48 hours and one minute. Both phones open the details again
    // afterwards, and only then is the join button pressed.
    backend.passTime(2 * DAY + MINUTE);
    for (const phone of [patient, doctor]) {
      await openDetails(phone, 1030);
      await phone.joinButton().click();
      await phone.onRoute('Encounter');
    }

    await openDetails(doctor, 1030);
    await doctor.press('AppointmentDetails:callStatus');
    // The status cannot be sent until a reason has been chosen.
    assert.ok(await doctor.button(doctor.t('AppointmentDetails:continue')).isDisabled());
    await choose(doctor, 'AppointmentDetails:callStatusReason3');
    await checkPage(doctor, 'call status');
    await doctor.press('AppointmentDetails:continue');
    // The dialog has to be gone before the button on the page beneath it is pressed.
    await doctor.gone('AppointmentDetails:callStatus');
    await doctor.press('AppointmentDetails:conducted');
    await hasStatus(doctor, 'appointmentCard:conducted');
    await doctor.press('Appoinments:prescription');
    await doctor.onRoute('Prescription');

    await openDetails(patient, 1030);
    await hasStatus(patient, 'appointmentCard:conducted');
    await patient.press('OnboardingWizard:review');
    await patient.onRoute('Encounter-Review');
  },
);

journey(
  'a doctor declines, cancels or reports a failed call, and the patient is told and refunded',
  async (tools) => {
    const patient = await listeningPatient(tools, amal);
    const doctor = await tools.openPhone({ as: omar });
    // The comma, the quotation marks and the Arabic word must reach the patient unchanged, so this
    // text also tests how the reason is encoded on its way.
    const reason = 'Away, "sorry" مسافر';
    // The balances are running totals: each refund adds 20, from 120 to 140 to 160. Changing the
    // order of the rows or leaving one out breaks the figures that follow.
    for (const [id, button, status, balance] of [
      [1005, 'AppointmentDetails:decline', 'appointmentCard:rejected', 120],
      [1004, 'AppointmentDetails:cancel', 'appointmentCard:cancelled', 140],
      [1001, 'AppointmentDetails:notConducted', 'appointmentCard:notConducted', 160],
    ] as const) {
      await openDetails(doctor, id);
      await doctor.press(button);
      // A call that failed needs a reason from the list as well as the typed one. The other two
      // dialogs take typed text alone.
      if (id === 1001) await choose(doctor, 'AppointmentDetails:reason_3');
      await giveReason(doctor, reason);
      await hasStatus(doctor, status);

      await patient.press('notificationsScr:open');
      // From the second round on the patient still has the previous appointment open. Checking the
      // id first makes sure that the status below belongs to the new one.
      await fact(patient, 'AppointmentDetails:appointmentId', String(id));
      await hasStatus(patient, status);
      if (id !== 1001) await fact(patient, 'AppointmentDetails:cancelReason', reason);
      assert.equal(await balanceOf(tools, amal), balance);
    }
  },
);

journey('a doctor refers an appointment to colleagues once, and the patient is refunded', async (tools) => {
  const patient = await listeningPatient(tools, yousef);
  const doctor = await tools.openPhone({ as: omar });
  const { page, t } = doctor;
  await openDetails(patient, 1030);
  await openDetails(doctor, 1030);
  await doctor.press('AppointmentDetails:refer');
  // The comma matters: it finds the buttons that name a colleague, not the plain button on the
  // details page.
  const refer = page.getByRole('button', { name: `${t('AppointmentDetails:refer')}, ` });
  // The locator is looked up again for each click, and a colleague who was chosen no longer
  // matches. Clicking the first one three times therefore chooses three different doctors.
  for (let chosen = 0; chosen < 3; chosen++) await refer.first().click();
  // A doctor must not be offered himself. count() does not wait, but the clicks above show that
  // the list has loaded.
  assert.equal(await cards(doctor).filter({ hasText: NAMES[tools.language].omar }).count(), 0);
  await doctor.press('Doctors:edit');
  await checkPage(doctor, 'referral');
  await page
    .getByRole('button', { name: `${t('AppointmentDetails:remove')}, ` })
    .last()
    .click();
  await doctor.press('Doctors:done');

  const REFER = /\/doctor\/refer\/1030/;
  // Refuses the first attempt only. The choice has to survive the error, because the second
  // attempt is sent without choosing again.
  await page.route(REFER, (route) => route.fulfill({ status: 409, json: { error: 'too_late' } }), {
    times: 1,
  });
  await doctor.press('Doctors:continue');
  await doctor.see('Generic:error');

  // Has to be in place before the press, or the request would slip through.
  const held = await holdNext(page, REFER);
  await doctor.press('Doctors:continue');
  const request = await held.request;
  // Three were chosen and one was removed, which leaves two.
  assert.equal(request.request().postDataJSON().doctorIds.length, 2);
  // The doctor leaves the list while the referral is on its way. He cannot start a second one.
  await doctor.press('Generic:goBack');
  await hasStatus(doctor, 'appointmentCard:pending');
  assert.ok(await doctor.button(t('AppointmentDetails:refer')).isDisabled());
  // Until this point the page shows the appointment as pending with the button disabled. The
  // answer then has to update the details page, although the list that sent the referral has been
  // left.
  await request.continue();
  await hasStatus(doctor, 'appointmentCard:referred');

  // The notification leads to the page that is open already.
  await patient.press('notificationsScr:open');
  await hasStatus(patient, 'appointmentCard:referred');
  assert.equal(await balanceOf(tools, yousef), 28);

  // Opened from a chat, the details lie in the stack of the conversations.
  await doctor.open('Home', {
    screen: 'Conversations',
    params: { screen: 'AppointmentDetails', initial: false, params: { appointmentId: 1005 } },
  });
  await fact(doctor, 'AppointmentDetails:appointmentId', '1005');
  await doctor.press('AppointmentDetails:refer');
  await refer.first().click();
  await shows(doctor, 'Home > Conversations > DoctorsListing');
  await doctor.press('Doctors:continue');
  await shows(doctor, 'Home > Conversations > AppointmentDetails');
  await hasStatus(doctor, 'appointmentCard:referred');
});

journey(
  'a doctor is never shown a slow, lost or refused answer as one about another appointment',
  async ({ openPhone, api }) => {
    const doctor = await openPhone({ as: omar, before: withoutPushes });
    const { page, t } = doctor;
    await openUpcoming(doctor);

    // The details of 1030 are held back while the doctor goes on to 1005. When they arrive late
    // they must not replace what is shown, or the approval below would go to the wrong appointment
    // and the wait for its request would fail.
    const slowDetails = await holdNext(page, /\/patient\/view\/1030/);
    await pressOnCard(doctor, NAMES.en.yousef, 'appointmentCard:viewDetails');
    await doctor.press('Generic:goBack');
    await pressOnCard(doctor, NAMES.en.amal, 'appointmentCard:viewDetails');
    await fact(doctor, 'AppointmentDetails:appointmentId', '1005');
    await (await slowDetails.request).continue();

    const slowApproval = await holdNext(page, /\/doctor\/update\/1005\/1/);
    await doctor.press('AppointmentDetails:approve');
    await doctor.press('Generic:goBack');
    await pressOnCard(doctor, NAMES.en.yousef, 'appointmentCard:viewDetails');
    await fact(doctor, 'AppointmentDetails:appointmentId', '1030');
    await (await slowApproval.request).continue();
    // The message has to name 1005, because the doctor is looking at 1030 by now, and that one
    // must stay pending.
    await doctor.text(/1005: Appointment Approved/).waitFor();
    await hasStatus(doctor, 'appointmentCard:pending');

    // The doctor is told of the refusal, and the reason that he typed is still there.
    await doctor.press('AppointmentDetails:decline');
    // The refusal comes with the status 200, which fulfill uses by default, so the page can
    // recognise it only by the error in the body. It happens once, and the next attempt reaches
    // the backend.
    await page.route(/update\/1030\/2/, (route) => route.fulfill({ json: { error: 'busy' } }), { times: 1 });
    await giveReason(doctor, 'Not my field');
    await doctor.see('AppointmentDetails:approveDecline');
    assert.equal(
      await page.getByPlaceholder(t('AppointmentDetails:cancellationReason')).inputValue(),
      'Not my field',
    );
    // The patient cancels first. The doctor's page learns that from the refusal.
    await api(yousef, 'PUT', '/api/appointment/cancel/1030', 'No need');
    // Sends the reason that is still in the field. The backend refuses because the appointment is
    // already cancelled, and the page has to close the dialog and show that status.
    await doctor.press('AppointmentDetails:continue');
    await doctor.gone('AppointmentDetails:areSureDecline');
    await hasStatus(doctor, 'appointmentCard:cancelled');

    await openDetails(doctor, 1004);
    // Set up before the reason is confirmed, as that is what sends the cancellation. Although its
    // answer does not arrive, the doctor must be told of the success and see the new status.
    await loseAnswer(doctor, /\/cancel\/1004/);
    await doctor.press('AppointmentDetails:cancel');
    await giveReason(doctor, 'Ill');
    await doctor.see('AppointmentDetails:cancelSuccess');
    await hasStatus(doctor, 'appointmentCard:cancelled');

    // Whatever a record lacks, the page must not crash or show "null".
    const bare: Partial<AppointmentDTO> = { appointmentId: 1010, status: 5 };
    await page.route(/\/patient\/view\/1010/, (route) => route.fulfill({ json: bare }));
    await openDetails(doctor, 1010);
    // innerText returns the text as it is displayed, so a missing field that was turned into a
    // word would be found here.
    assert.doesNotMatch(await page.locator('body').innerText(), /null|undefined|NaN/);
  },
  { languages: ['en'] },
);
