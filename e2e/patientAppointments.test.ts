import assert from 'node:assert/strict';
import { demoAccounts } from '../backend/demoAccounts';
import { cards, fact, openLists } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';
import type { Phone } from './support/Phone';
import { Wizard } from './support/Wizard';

const amal = demoAccounts.patient;
const LISTS = /appointment\/all\/paginated/;
const PAY = /appointment\/patient\/pay/;
const CANCEL = /appointment\/cancel/;
const detailsOf = (id: number) => new RegExp(`appointment/patient/view/${id}$`);
const NAMES = {
  en: { omar: 'Omar El Fitouri', hana: 'Hana Gharbi', tariq: 'Tariq Obeidi' },
  ar: { omar: 'عمر الفيتوري', hana: 'هناء الغربي', tariq: 'طارق العبيدي' },
};

async function show(phone: Phone, appointmentId: number) {
  await phone.open('AppointmentDetails', { appointmentId });
  await fact(phone, 'AppointmentDetails:appointmentId', String(appointmentId));
}

async function askToCancel(phone: Phone, reason: string) {
  await phone.press('AppointmentDetails:cancel');
  await phone.field(phone.t('AppointmentDetails:cancellationReason')).fill(reason);
  await phone.press('AppointmentDetails:continue');
}

async function payWithCredit(phone: Phone) {
  await phone.press('AppointmentDetails:payFee');
  await phone.press('AppointmentWizard:payNow');
}

journey(
  "a patient corrects, pays and cancels an appointment, and reads a doctor's notes",
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: amal });
    const wallet = new Wizard(phone, api, amal);
    await openLists(phone);
    await phone.see('appointmentCard:joinCall');
    await checkPage(phone, 'appointments-today');

    await phone.tab('AppointmentsScreen:upcoming').click();
    const unpaid = cards(phone)
      .filter({ hasText: phone.t('appointmentCard:pending') })
      .filter({ hasText: NAMES[language].omar });
    // We look inside the card: in Arabic the page's refresh button has the same name.
    const update = unpaid.getByRole('button', { name: phone.t('AppointmentDetails:update'), exact: true });
    await unpaid.getByText(/20\d\d/).click();
    await phone.see('appointmentCard:willBeUpdated');
    await phone.press('AppointmentDetails:editDes');
    await update.click();
    await phone.see('AppointmentDetails:pleaseAddDiff');
    await checkPage(phone, 'appointments-edit');
    const description = phone.field(phone.t('AppointmentWizardDetails:problemDescription'));
    await description.click();
    await description.fill('');
    await update.click();
    await phone.see('AppointmentDetails:required');
    await description.fill('Pulse <90 and "dizzy"');
    await update.click();
    await phone.see('AppointmentDetails:updateSuccess');
    await phone.text('Pulse <90 and "dizzy"').waitFor();

    await phone.press('appointmentCard:viewDetails');
    await fact(phone, 'doctorProfile:fee', '97.0');
    await fact(phone, 'Wallet:paymentMethod', phone.t('AppointmentDetails:payLater'));
    await checkPage(phone, 'appointment-unpaid');
    await payWithCredit(phone);
    await fact(phone, 'Wallet:paymentMethod', phone.t('AppointmentDetails:paidWithCredit'));
    await phone.gone('AppointmentDetails:payFee');
    await wallet.assertBalances(100, 15);

    // After a refusal the reason is still there for the next try.
    await phone.page.route(CANCEL, (route) => route.fulfill({ json: { error: 'busy' } }), { times: 1 });
    await askToCancel(phone, 'I feel "better"');
    await phone.see('AppointmentDetails:cancelFailed');
    await checkPage(phone, 'appointment-cancel');
    await phone.press('AppointmentDetails:continue');
    await phone.see('AppointmentDetails:cancelSuccess');
    await fact(phone, 'AppointmentDetails:cancelReason', /: I feel "better"$/);
    await wallet.assertBalances(120, 15);
    await phone.press('Generic:goBack');
    await phone.tab('AppointmentsScreen:upcoming').waitFor();
    await unpaid.waitFor({ state: 'hidden' });

    await phone.tab('AppointmentsScreen:history').click();
    const conducted = cards(phone).filter({ hasText: NAMES[language].hana });
    await conducted.getByRole('button').click();
    // A tap on the card's text folds the card, as one on its header does.
    await phone.text('Magnesium 300 mg').click();
    await phone.gone('appointmentCard:viewDetails');
    await conducted.getByRole('button').click();
    await phone.button(/^Blood/).click();
    await phone.text('Glucose').waitFor();
    await phone.text('Magnesium 300 mg').waitFor();
    await checkPage(phone, 'appointments-card');
    await phone.press('appointmentCard:viewDetails');
    await phone.see('AppointmentDetails:appointmentAttachments');
    await phone.text('Go to bed at the same hour.').scrollIntoViewIfNeeded();
    await checkPage(phone, 'appointment-conducted');
    await phone.press('AppointmentDetails:visitReport');
    await phone.onRoute('Visit Report');

    // A visit without video must show its day too.
    await phone.open('AppointmentDetailsPatientMoreStack', { appointmentId: 1007 });
    await fact(phone, 'AppointmentDetails:time', /20\d\d/);

    // From the wallet an appointment opens in the "More" tab. Its call lies in another tab.
    await phone.open('AppointmentDetailsPatientMoreStack', { appointmentId: 1001 });
    await fact(phone, 'Appoinments:diagnosis', 'Pulse at rest <90.');
    await checkPage(phone, 'appointment-joinable');
    await phone.press('AppointmentDetails:visitReport');
    await phone.onRoute('Visit Report');
    await phone.press('Generic:goBack');
    await phone.onRoute('AppointmentDetailsPatientMoreStack');
    await phone.joinButton().click();
    await phone.onRoute('Encounter');
  },
);

journey(
  'a patient pays a fee once, even if the answer is a refusal, lost or empty',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal });
    const { page } = phone;
    const wallet = new Wizard(phone, api, amal);
    await openLists(phone);

    await show(phone, 1005);
    await page.route(PAY, (route) => route.fulfill({ status: 402, json: { error: 'no_credit' } }), {
      times: 1,
    });
    await payWithCredit(phone);
    await phone.see('Generic:error');
    // "Pay Fee" can be pressed again once the appointment has been read again.
    await phone.button(phone.t('AppointmentDetails:payFee')).click({ trial: true });

    // The fee is paid, but then the server cannot be reached. "Pay
    // Fee" stays disabled until the appointment has been read.
    await page.route(detailsOf(1005), connectionLost);
    await loseAnswer(phone, PAY);
    await payWithCredit(phone);
    await phone.see('Generic:outcomeUnknown');
    assert.ok(await phone.button(phone.t('AppointmentDetails:payFee')).isDisabled());
    await phone.screenshot('appointment-doubt');
    await page.unroute(detailsOf(1005));
    await phone.press('Generic:refresh');
    await phone.gone('AppointmentDetails:payFee');
    await wallet.assertBalances(100, 15);

    await loseAnswer(phone, CANCEL);
    await askToCancel(phone, 'Away');
    await phone.see('AppointmentDetails:cancelSuccess');

    await show(phone, 1002);
    await page.route(PAY, (route) => route.fetch().then(() => route.fulfill({ body: '' })));
    await payWithCredit(phone);
    await phone.see('Generic:success');
    await wallet.assertBalances(110, 15);
  },
  { languages: ['en'] },
);

journey(
  'a patient whose payment arrives after a restart does not pay again',
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: amal });
    const { page } = phone;
    await openLists(phone);
    await show(phone, 1005);
    const unanswered = await holdNext(page, PAY);
    await payWithCredit(phone);
    const { pathname, search } = new URL((await unanswered.request).request().url());
    await page.reload();

    await phone.tab('Screen:home').waitFor();
    await openLists(phone);
    await show(phone, 1005);
    await api(amal, 'PUT', pathname + search);
    let sentAgain = false;
    page.on('request', (request) => void (sentAgain ||= PAY.test(request.url())));
    await payWithCredit(phone);
    await phone.see('AppointmentDetails:alreadyPaid');
    assert.ok(!sentAgain);
    await phone.gone('AppointmentDetails:payFee');

    await page.route(detailsOf(1005), connectionLost);
    await loseAnswer(phone, CANCEL);
    await askToCancel(phone, 'Away');
    await phone.see('Generic:outcomeUnknown');
    await page.unroute(detailsOf(1005));
    await phone.press('AppointmentDetails:continue');
    await phone.see('AppointmentDetails:cancelSuccess');
    await new Wizard(phone, api, amal).assertBalances(120, 15);
  },
  { languages: ['en'] },
);

journey('a patient who cannot cover a fee is led to the wallet', async ({ openPhone }) => {
  const phone = await openPhone({ as: amal });
  await phone.page.route(detailsOf(1005), async (route) =>
    route.fulfill({ json: { ...(await (await route.fetch()).json()), fee: 135.01 } }),
  );
  await openLists(phone);
  await show(phone, 1005);
  await phone.press('AppointmentDetails:payFee');
  await phone.see('Wallet:inssuficientBal');
  await phone.gone('AppointmentWizard:payNow');
  await checkPage(phone, 'appointment-short');
  await phone.press('Wallet:addCredit');
  await phone.onRoute('Wallet');
});

journey(
  'a patient is never shown a late answer as one about another appointment',
  async ({ openPhone, api, language }) => {
    const phone = await openPhone({ as: amal });
    const { page } = phone;
    const names = NAMES[language];
    await openLists(phone);

    const slow = await holdNext(page, detailsOf(1011));
    await phone.open('AppointmentDetails', { appointmentId: 1011 });
    const slowRead = await slow.request;
    await phone.screenshot('appointment-loading');
    await show(phone, 1004);
    await Promise.all([page.waitForResponse(detailsOf(1011)), slowRead.continue()]);

    const slowCancel = await holdNext(page, CANCEL);
    await askToCancel(phone, 'Away');
    const cancellation = await slowCancel.request;
    assert.match(cancellation.request().url(), /1004$/);
    await phone.text(names.hana).waitFor({ state: 'hidden' });

    // While the cancellation runs, a notification opens another appointment here, which cannot be read.
    await page.route(detailsOf(1002), (route) => route.fulfill({ json: {} }), { times: 1 });
    await phone.open('AppointmentDetails', { appointmentId: 1002 });
    await phone.see('Generic:error');
    await phone.text(names.omar).waitFor({ state: 'hidden' });
    await phone.screenshot('appointment-failed');
    await phone.press('Generic:refresh');
    await phone.text(names.tariq).waitFor();
    await cancellation.fulfill({ status: 409, json: { error: 'too_late' } });
    await phone.text(new RegExp(`1004: ${phone.t('AppointmentDetails:cancelFailed')}`)).waitFor();
    await phone.screenshot('appointment-late-toast');

    // The appointment was cancelled on another phone. The refusal brings this page up to date.
    await show(phone, 1009);
    await api(amal, 'PUT', '/api/appointment/cancel/1009', 'Away');
    await askToCancel(phone, 'Away');
    await fact(phone, 'AppointmentDetails:appointmentStatus', phone.t('appointmentCard:cancelled'));
    await phone.gone('AppointmentDetails:areSure');

    await page.route(detailsOf(1012), (route) => route.fulfill({ json: { appointmentId: 1012 } }));
    const oneWord = { appointmentId: 1013, status: 1, doctor: { firstName: 'Abdurrahman'.repeat(5) } };
    await page.route(LISTS, (route) =>
      route.fulfill({ json: { content: [{ appointmentId: 1012 }, oneWord], number: 0, last: true } }),
    );
    await show(phone, 1012);
    assert.doesNotMatch(await page.locator('body').innerText(), /null|undefined|NaN|Invalid/);
    await phone.screenshot('appointment-bare');
    await openLists(phone);
    await phone.tab('AppointmentsScreen:history').click();
    await cards(phone).getByRole('button').first().click();
    await phone.see('AppointmentsScreen:noDataFound');
    const card = cards(phone).filter({ hasText: 'Abdurrahman' });
    const frame = (await card.boundingBox())!;
    const status = (await card.getByText(phone.t('appointmentCard:approved')).boundingBox())!;
    assert.ok(status.x > frame.x && status.x + status.width < frame.x + frame.width, 'pushed out by a name');
  },
);
