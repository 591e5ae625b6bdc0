import assert from 'node:assert/strict';
import type { AppointmentDTO, PatientProfile, PhoneProof, PhoneProofHandle } from '@/records';
import { demoAccounts, SMS_CODE } from '../backend/demoAccounts';
import { HOUR, toServerTime } from '../backend/model/time';
import { fact, withoutPushes } from './support/appointmentPages';
import type { Account, Api } from './support/apiOf';
import { journey, type JourneyTools } from './support/journey';
import type { Phone } from './support/Phone';
import { place } from './support/place';
import { roomBooking } from './support/roomBooking';
import { toursSeen, yousef } from './support/Wizard';

const { patient: amal, doctor: omar } = demoAccounts;
const salma = { phone: '+218915550001', password: 'salma-demo' };
const channel_name = 'presence-21';
const options: Parameters<JourneyTools['openPhone']>[0] = {
  media: ['camera', 'microphone'],
  before: withoutPushes,
};

/** Registers a third patient, and adds 50 dinars to her wallet. */
async function register(api: Api, { phone: phoneNumber, password }: Account) {
  const handle = await api<PhoneProofHandle>(undefined, 'POST', '/dev/phone/start', { phoneNumber });
  const { idToken } = await api<PhoneProof>(undefined, 'POST', '/dev/phone/confirm', {
    ...handle,
    code: SMS_CODE,
  });
  await api(undefined, 'POST', '/api/patient/register', {
    user: { password, phoneNumber, phoneAuthToken: idToken, langKey: 'en' },
    firstName: 'Salma',
    lastName: 'Rais',
    gender: 'F',
    dateOfBirth: '01-02-1990',
  });
  await api(salma, 'PUT', '/api/payment/iCash/deposit?voucherCode=50000000000001');
}

const enter = (phone: Phone, problemDes: string) =>
  phone.open('StartInstantAppointment', roomBooking(21, problemDes, 2));

journey(
  'a doctor calls three patients one at a time, and only the one who is seen pays',
  async ({ openPhone, api, backend }) => {
    await register(api, salma);
    const credit = async (account: Account) => {
      const { user } = await api<PatientProfile>(account, 'GET', '/api/patient/profile/');
      return (user.balance ?? 0) + (user.promoBalance ?? 0);
    };
    async function outcome(account: Account) {
      const [newest] = await api<AppointmentDTO[]>(account, 'GET', '/api/appointment/patient/view/');
      return [newest?.status, newest?.paymentStatus];
    }
    const credits = () => Promise.all([amal, yousef, salma].map(credit));
    const before = await credits();
    await api(omar, 'POST', '/api/instantAppointment/auth', {
      socket_id: '1.1',
      channel_name,
      user_type: 'doctor',
      id: 21,
      fee: 10,
      room_end_time: toServerTime(Date.now() + 4 * HOUR),
    });

    const doctor = await openPhone({ ...options, as: omar });
    await doctor.press('profileScreen:instantAppointment');
    const [first, second, third] = [
      await openPhone({ ...options, as: amal, stored: toursSeen }),
      await openPhone({ ...options, as: yousef, stored: toursSeen }),
      await openPhone({ ...options, as: salma, stored: toursSeen }),
    ];
    for (const [index, phone] of [first, second, third].entries()) {
      await enter(phone, `Complaint ${index + 1}`);
      await place(phone, index + 1);
      await fact(doctor, 'DoctorInstantScreen:patientCount', String(index + 1));
    }

    await doctor.press('DoctorInstantScreen:nextPatient');
    await fact(doctor, 'DoctorInstantScreen:problemDetails', 'Complaint 1');
    await first.see('appointmentCard:inReview');
    await Promise.all([place(second, 1), place(third, 2)]);
    // A complaint that the patient corrects shows at the next refresh, and when the doctor comes back to the page.
    const comeBack = async () => {
      await doctor.tab('Screen:more').click();
      await doctor.tab('Screen:home').click();
    };
    for (const [corrected, look] of [
      ['Complaint 1, and a fever', () => doctor.press('Generic:refresh')],
      ['Complaint 1, no fever', comeBack],
    ] as const) {
      const correction = { channel_name, problem_details: corrected };
      await api(amal, 'PUT', '/api/instantAppointment/updateProblemDetails', correction);
      await look();
      await fact(doctor, 'DoctorInstantScreen:problemDetails', corrected);
    }

    // The doctor has decided nothing about the first patient. He must decline her before the next one comes in.
    await third.page.context().setOffline(true);
    await doctor.press('DoctorInstantScreen:nextPatient');
    await doctor.press('healthRecords:save');
    await first.see('appointmentCard:declined');
    await fact(doctor, 'DoctorInstantScreen:problemDetails', 'Complaint 2');
    await second.see('appointmentCard:inReview');

    await doctor.page.reload();
    await doctor.press('profileScreen:instantAppointment');
    await fact(doctor, 'DoctorInstantScreen:problemDetails', 'Complaint 2');
    await third.page.context().setOffline(false);
    await place(third, 1);

    await doctor.press('AppointmentDetails:join');
    await doctor.onRoute('Encounter');
    await second.see('AppointmentDetails:joinEncounter');
    await second.press('encounterScr:yes');
    await second.onRoute('Encounter');

    await doctor.open('Profile');
    await doctor.press('profileScreen:instantAppointment');
    await doctor.press('DoctorInstantScreen:nextPatient');
    await third.see('appointmentCard:inReview');
    await api(omar, 'POST', '/api/instantAppointment/leaveRoom', {
      channel_name,
      id: 21,
      user_type: 'doctor',
    });
    await third.text(new RegExp(third.t('AppointmentDetails:doctorLeft'))).waitFor();

    backend.passTime(2 * HOUR);
    assert.deepEqual(await credits(), [before[0], before[1]! - 10, before[2]]);
    // The first was declined and refunded, the second conducted and paid for, the third cancelled and refunded.
    assert.deepEqual(await Promise.all([amal, yousef, salma].map(outcome)), [
      [103, 2],
      [106, 3],
      [108, 2],
    ]);
  },
  { minutes: 5 },
);
