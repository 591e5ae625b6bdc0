import assert from 'node:assert/strict';
import type { AppointmentDTO } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { chatLine } from '../backend/testing/chatLine';
import { fact } from './support/appointmentPages';
import { checkPage } from './support/checkPage';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';

const { doctor: omar, patient: amal } = demoAccounts;
const yousef = { ...amal, phone: '+218910000003' };

async function openDetails(phone: Phone, appointmentId: number) {
  await phone.open('Home', {
    screen: 'Appointments',
    params: { screen: 'AppointmentDetails', params: { appointmentId }, initial: false },
  });
  await fact(phone, 'AppointmentDetails:appointmentId', String(appointmentId));
}

journey(
  'a doctor who approves an appointment opens its chat, or is told that it failed and can try again',
  async ({ openPhone, backend, api }) => {
    async function chatOf(patient: typeof amal, appointmentId: number) {
      const record = await api<AppointmentDTO>(
        patient,
        'GET',
        `/api/appointment/patient/view/${appointmentId}`,
      );
      const url = record.appointmentGeneralMeta?.chatChannelUrl ?? '';
      return (await chatLine(backend.url, patient)).ask('channel', { url });
    }
    const phone = await openPhone({ as: omar });
    await openDetails(phone, 1005);
    const held = await holdNext(phone.page, /channelURL/);
    await phone.press('AppointmentDetails:approve');
    const ofAmal = await held.request;

    // The chat of the next appointment opens first. The other one fails after the doctor has left its page.
    await openDetails(phone, 1030);
    const stored = phone.page.waitForResponse(/channelURL\?appointmentId=1030/);
    await phone.press('AppointmentDetails:approve');
    await stored;
    assert.equal((await chatOf(yousef, 1030)).metadata.appointmentId, '1030');
    await ofAmal.abort();
    await phone
      .text(
        `${phone.t('AppointmentDetails:appointmentId')} 1005: ${phone.t('AppointmentDetails:chatNotOpened')}`,
      )
      .waitFor();
    assert.equal(await phone.text(phone.t('AppointmentDetails:chatMissing')).count(), 0);

    await phone.page.reload();
    await phone.tab('Screen:home').waitFor();
    await openDetails(phone, 1005);
    await phone.see('AppointmentDetails:chatMissing');
    await phone.screenshot('chat-missing');
    await checkPage(phone, 'a missing chat');
    await phone.press('AppointmentDetails:openChat');
    await phone.gone('AppointmentDetails:chatMissing');
    assert.deepEqual((await chatOf(amal, 1005)).metadata, {
      patientUserId: '101',
      doctorUserId: '201',
      patientId: '11',
      doctorId: '21',
      appointmentId: '1005',
    });
  },
);

journey(
  'a doctor answers a request for more chat time once, and is told of a failure',
  async ({ openPhone, api, language }) => {
    const [answer, isOpen] =
      language === 'en'
        ? (['appointmentCard:approveExtension', true] as const)
        : (['appointmentCard:declineExtension', false] as const);
    const phone = await openPhone({ as: omar });
    await openDetails(phone, 1031);
    await phone.screenshot('extension-answers');
    await checkPage(phone, 'an extension');
    await phone.page.route(/chat\/extension/, (route) => route.fulfill({ status: 500, json: {} }), {
      times: 1,
    });
    await phone.press(answer);
    await phone.see('Generic:error');

    await phone.press(answer);
    await phone.see('Generic:success');
    await phone.gone('appointmentCard:approveExtension');
    await phone.gone('appointmentCard:declineExtension');
    assert.equal(await api(yousef, 'GET', '/api/appointment/chat/enableStatus/1031'), isOpen);
  },
);
