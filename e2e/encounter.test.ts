import assert from 'node:assert/strict';
import type { AppointmentDTO } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails, withoutPushes } from './support/appointmentPages';
import { CallWindow } from './support/CallWindow';
import { ChatPage } from './support/ChatPage';
import { checkPage } from './support/checkPage';
import { journey, type Account, type JourneyTools } from './support/journey';
import { shownRoutes, shows } from './support/navigators';
import type { Phone } from './support/Phone';

const { patient: amal, doctor: omar } = demoAccounts;
const VISIT = 1001;
type PhoneOptions = Parameters<JourneyTools['openPhone']>[0];

async function join({ openPhone }: JourneyTools, as: Account, options?: PhoneOptions) {
  const media: PhoneOptions = { media: ['camera', 'microphone'] };
  const phone = await openPhone({ as, before: withoutPushes, ...media, ...options });
  await openDetails(phone, VISIT);
  await phone.press('appointmentCard:joinCall');
  await phone.onRoute('Encounter');
  return phone;
}

/** The button also says how many wait unread. */
const openChat = (phone: Phone) => phone.button(new RegExp(`^${phone.t('chat:messages')}`)).click();
const callOf = (phone: Phone) => new CallWindow(phone);

journey(
  'a visit by video, from "Join" to the review',
  async (tools) => {
    const { api, language } = tools;
    const [patient, doctor] = await Promise.all([join(tools, amal), join(tools, omar)]);
    for (const phone of [patient, doctor]) {
      await callOf(phone).sees(2);
      await callOf(phone).hears();
      await checkPage(phone, `call-${phone === doctor ? 'doctor' : 'patient'}`);
    }

    await patient.press('videoCall:mute');
    await callOf(doctor).hears(false);
    await patient.press('videoCall:unmute');
    await callOf(doctor).hears();

    await openChat(patient);
    await new ChatPage(patient).say('Can you see my hand?');
    await openChat(doctor);
    await new ChatPage(doctor).rows('Can you see my hand?').waitFor();
    await doctor.screenshot('call-chat');
    for (const phone of [patient, doctor]) await phone.press('Generic:dismiss');

    await doctor.press('encounterScr:patientCard');
    const save = doctor.button(doctor.t('patientCard:saveChanges'));
    assert.ok(await save.isDisabled());
    for (const [title, text] of [
      ['patientCard:diagnosis', 'Pulse <90; "flare" (mild), 1.5 %'],
      ['patientCard:prescription', 'قرص 1.5 ملغ'],
    ] as const) {
      await doctor.button(`${doctor.t('healthRecords:edit')}: ${doctor.t(title)}`).click();
      await doctor.field(doctor.t(title)).fill(text);
    }
    await checkPage(doctor, 'call-patient-card');
    await save.click();
    await doctor.see('AppointmentDetails:dataUpdateSuccess');
    const { diagnosis, prescription } = await api<AppointmentDTO>(
      omar,
      'GET',
      `/api/appointment/patient/view/${VISIT}`,
    );
    assert.match(
      `${diagnosis} ${prescription}`,
      /Pulse &lt;90; &quot;flare&quot; \(mild\), 1.5 %.*قرص 1.5 ملغ/,
    );
    await doctor.press('Generic:dismiss');

    await doctor.press('AppointmentsScreen:endCall');
    await doctor.see('encounterScr:shareModalMsg');
    await checkPage(doctor, 'call-share');
    await doctor.press('encounterScr:cancel');
    await shows(doctor, 'Home > Profile');

    await patient.press('AppointmentsScreen:endCall');
    await patient.press('encounterScr:cancel');
    await patient.onRoute('Encounter-Review');
    for (const phone of [patient, doctor]) assert.equal(await callOf(phone).stillOpen(), 0);
    assert.equal(language, patient.language);
    console.log(await shownRoutes(patient));
  },
  { minutes: 4 },
);
