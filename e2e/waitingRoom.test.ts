import assert from 'node:assert/strict';
import type { DoctorId, PatientProfile } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import type { Api } from './support/apiOf';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';

const { patient } = demoAccounts;
const FREE = 24;

const doctorAccount = (id: DoctorId) => ({ phone: `+2189200000${id}`, password: 'doctor-demo' });

/** A doctor who is played over the API. */
const doctorOf = (api: Api, id: DoctorId) => {
  const channel_name = `presence-${id}`;
  const post = (path: string, body?: object) =>
    api(doctorAccount(id), 'POST', `/api/instantAppointment/${path}`, { channel_name, ...body });
  return {
    next: () => post('changeStatus', { event_name: 'reviewStatus' }),
    decline: (cancel_reason: string) =>
      post('changeStatus', { event_name: 'appointmentCancelled', status: 'declined', cancel_reason }),
    start: async () => {
      const { user_id: userId } = (await post('changeStatus', { event_name: 'fetchUsers' })) as {
        user_id: number;
      };
      return post('startEncounter', { event_name: 'joinEncounter', userId, specialityDTO: [] });
    },
    close: () => post('leaveRoom', { id, user_type: 'doctor' }),
  };
};

const enter = (phone: Phone, doctor: DoctorId) =>
  phone.open('StartInstantAppointment', {
    pusherData: {
      channel_name: `presence-${doctor}`,
      problemDes: 'A rash on both hands',
      initialStatus: 'pending',
      isNewAppointment: true,
      isPromo: 0,
      promoMeta: '{"promoCode":null,"platform":2}',
    },
  });

journey('a patient waits, is called and joins', async ({ openPhone, api }) => {
  const amal = await openPhone({ as: patient });
  const leila = doctorOf(api, FREE);
  await enter(amal, FREE);
  await amal.see('appointmentCard:pending');
  await amal.text(/1/).waitFor();
  await checkPage(amal, 'waiting-room');
  await leila.next();
  await amal.see('appointmentCard:inReview');
  await leila.start();
  await amal.see('AppointmentDetails:joinEncounter');
  await amal.screenshot('waiting-room-question');
  await amal.press('AppointmentDetails:no');
  await amal.see('AppointmentsScreen:joinConsultation');
  await amal.screenshot('waiting-room-called');
});
