import assert from 'node:assert/strict';
import type { DoctorInstantRoom } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { HOUR, toServerTime } from '../backend/model/time';
import { journey } from './support/journey';
import type { Phone } from './support/Phone';
import { roomBooking } from './support/roomBooking';
import { signOut } from './support/signInSteps';
import { toursSeen } from './support/Wizard';

const { patient, doctor } = demoAccounts;
const channel_name = 'presence-21';

/** Signs out, and waits for the last request that the app then sends: the one that ends the session. */
async function leaveBySigningOut(phone: Phone) {
  const told = phone.page.waitForResponse(/api\/logout/);
  await signOut(phone);
  await told;
  const kept = await phone.stored();
  assert.deepEqual(
    Object.keys(kept).filter((key) => /isSubbed|removeRoom|channelUser|encounterJoined/.test(key)),
    [],
  );
}

journey('a patient and a doctor who sign out leave the instant room', async ({ openPhone, api }) => {
  const roomEndTime = toServerTime(Date.now() + HOUR);
  await api(doctor, 'POST', '/api/instantAppointment/auth', {
    socket_id: '1.1',
    channel_name,
    user_type: 'doctor',
    id: 21,
    fee: 10,
    room_end_time: roomEndTime,
  });
  const room = () => api<DoctorInstantRoom>(doctor, 'GET', '/api/instantAppointment/getInstantDoctor');

  const amal = await openPhone({ as: patient, stored: toursSeen });
  await amal.open('StartInstantAppointment', roomBooking(21, 'A cough'));
  await amal.see('appointmentCard:pending');
  assert.equal((await room()).patientCount, 1);
  await amal.open('Profile');
  await leaveBySigningOut(amal);
  assert.equal((await room()).patientCount, 0);

  const isSubbed = JSON.stringify({ channel_name, roomEndTime });
  const omar = await openPhone({ as: doctor, stored: { ...toursSeen, isSubbed, encounterJoined: 'false' } });
  await leaveBySigningOut(omar);
  assert.equal((await room()).channel_name, null);
});
