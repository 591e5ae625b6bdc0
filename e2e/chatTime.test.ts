import assert from 'node:assert/strict';
import type { WalletTransaction } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { DAY, HOUR, MINUTE } from '../backend/model/time';
import { ChatPage } from './support/ChatPage';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { connectionLost, loseAnswer } from './support/loseAnswer';

const { patient, doctor } = demoAccounts;
const HANA = { ...doctor, phone: '+218920000004' };
const YOUSEF = { ...patient, phone: '+218910000003' };
const SMALL = { width: 360, height: 640 };

const RATE = /conversion\/rate/;

journey('a patient whose chat time has run out buys more once', async ({ openPhone, backend, api }) => {
  // Time passes first, so that her other appointments are over: their notifications would cover the page.
  backend.passTime(10 * DAY);
  await api(HANA, 'PUT', '/api/appointment/chat/extension/1011');
  const amal = await openPhone({
    as: patient,
    ...SMALL,
    before: (page) => page.route(RATE, (route) => route.fulfill({ json: 4 })),
  });
  const hers = await new ChatPage(amal).open(1011);
  await hers.field().fill('Just too late');
  backend.passTime(3 * DAY);
  await amal.press('chat:send');
  await amal.see('chat:notSent');
  await amal.see('chat:timeEnded');
  await checkPage(amal, 'chat-ended');

  await amal.press('chat:keepChatting');
  await checkPage(amal, 'chat-cost');
  // The exchange rate has changed since the app was opened, and cannot be read at first.
  await amal.page.unroute(RATE);
  await amal.page.route(RATE, connectionLost, { times: 1 });
  await amal.press('rating:ok');
  await amal.press('Generic:refresh');
  await amal
    .text(`73.0 ${amal.t('Wallet:lyd')}`)
    .first()
    .waitFor();
  await checkPage(amal, 'chat-payment');
  await loseAnswer(amal, /chat\/extension/);
  await amal.button(amal.t('AppointmentWizard:payNow')).dblclick();
  await amal.see('chat:alreadyRequestedExtension');
  await amal.screenshot('chat-requested');
  await amal.press('chat:ok');
  const history = await api<WalletTransaction[]>(patient, 'GET', '/api/payment/patient/history');
  assert.equal(history.filter(({ transactionType }) => transactionType === 204).length, 1);

  const hana = await openPhone({ as: HANA });
  const his = await new ChatPage(hana).open(1011);
  await hana.see('chat:patientHasRequestedExtension');
  await checkPage(hana, 'chat-approval');
  await loseAnswer(hana, /extension\/approve/);
  await hana.press('AppointmentDetails:approve');
  await hana.see('Generic:success');
  await his.say('I am here again');
  await amal.press('chat:sendAgain');
  await his.rows('Just too late').waitFor();
});

journey('a doctor declines or gives chat time, and too little credit buys none', async ({ openPhone }) => {
  const [omar, poor] = await Promise.all([openPhone({ as: doctor, ...SMALL }), openPhone({ as: YOUSEF })]);
  await new ChatPage(poor).open(1033);
  await poor.press('chat:keepChatting');
  await poor.press('rating:ok');
  await poor.see('BookAppointment:insufficientBalance');
  assert.equal(await poor.button(poor.t('AppointmentWizard:payNow')).isDisabled(), true);
  await poor.screenshot('chat-payment-short');

  const chat = await new ChatPage(omar).open(1031);
  await omar.press('AppointmentDetails:decline');
  await omar.see('Generic:success');
  await omar.press('chat:keepChatting');
  await omar.see('chat:waiveFee');
  await omar.screenshot('chat-waiver');
  await omar.page.route(/chat\/extension/, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await omar.press('rating:ok');
  await omar.see('Generic:error');
  assert.equal(await chat.field().count(), 0);
  await omar.press('chat:keepChatting');
  await omar.press('rating:ok');
  await chat.say('No charge for this');
  await chat.ticks('No charge', 'chat:sent').waitFor();
});

journey(
  "an upcoming follow-up does not close a patient's chat, nor make her pay for time that is free",
  async ({ openPhone, backend, api }) => {
    const payments = async () =>
      (await api<WalletTransaction[]>(patient, 'GET', '/api/payment/patient/history')).length;
    const amal = await openPhone({ as: patient, ...SMALL });
    const hers = await new ChatPage(amal).open(1001);
    await hers.field().fill('And at night');

    const omar = await openPhone({ as: doctor });
    await omar.open('Home', {
      screen: 'Appointments',
      params: { screen: 'AppointmentDetails', params: { appointmentId: 1005 }, initial: false },
    });
    const askedAgain = amal.page.waitForResponse(/enableStatus/);
    await omar.press('AppointmentDetails:approve');
    await amal.press('notificationsScr:close');
    await askedAgain;
    await hers.say('And at night too');
    await hers.ticks('And at night too', 'chat:sent').waitFor();

    // The doctor gives more time while the patient is about to pay for it.
    backend.passTime(10 * DAY);
    await amal.page.reload();
    await amal.tab('Screen:home').waitFor();
    await hers.open(1001);
    await amal.see('chat:timeEnded');
    await amal.press('chat:keepChatting');
    await amal.press('rating:ok');
    await amal.button(amal.t('AppointmentWizard:payNow')).waitFor();
    const before = await payments();
    await omar.page.reload();
    await omar.tab('Screen:home').waitFor();
    await new ChatPage(omar).open(1001);
    await omar.press('chat:keepChatting');
    await omar.press('rating:ok');
    await omar.see('Generic:success');
    await amal.press('AppointmentWizard:payNow');
    await amal.see('chat:openAlready');
    await hers.field().waitFor();
    assert.equal(await payments(), before);
  },
);

journey('a patient can write once chat time begins, and is sold none the day before', async (tools) => {
  const { openPhone, backend, api } = tools;
  backend.passTime(DAY - 5 * MINUTE);
  const amal = await openPhone({ as: patient, before: (page) => page.clock.install(), ...SMALL });
  const chat = await new ChatPage(amal).open(1009);
  await amal.see('chat:notStarted');
  await amal.screenshot('chat-not-started');
  backend.passTime(5 * MINUTE);
  await amal.page.clock.fastForward(MINUTE);
  await chat.field().waitFor();

  // The chat with this doctor still names an earlier visit.
  await api(doctor, 'PUT', '/api/appointment/doctor/update/1005/1');
  await api(patient, 'PUT', '/api/appointment/patient/pay/1005?appointmentPayingMethod=0');
  backend.passTime(2 * DAY + 4 * HOUR);
  await chat.open(1001);
  await amal.see('chat:notStarted');
});
