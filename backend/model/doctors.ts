import type { DoctorId, SpecialityId } from '@/records';
import { found } from '../refusals';
import { SUPPORT_AGENT_ID, supportAgent } from './chats';
import type { Doctor, State } from './State';

export const DoctorKind = { ONLINE: 0, CLINIC: 1, BOTH: 2 } as const;

export const publicDoctor = (state: State, id: DoctorId) =>
  found(state.doctors.find((doctor) => doctor.id === id && doctor.public));

/** The support agent is in no list and cannot be booked, but their page opens from their chat. */
export const doctorWithPage = (state: State, id: DoctorId) =>
  id === SUPPORT_AGENT_ID ? supportAgent(state) : publicDoctor(state, id);

export const onlineDoctors = (state: State) =>
  state.doctors.filter((doctor) => doctor.public && doctor.type !== DoctorKind.CLINIC);

/** Whether a doctor holds this speciality, or one of its children. */
export const practises = (doctor: Doctor, id: SpecialityId) =>
  doctor.holdings.some(({ speciality }) => speciality.id === id || speciality.parentId === id);

export const onlineWindows = (doctor: Doctor) => doctor.windows.filter(({ clinic }) => !clinic);

/** A doctor's lowest and highest online fee; null for one who does not consult online. */
export function onlineFees(doctor: Doctor) {
  const fees = onlineWindows(doctor).map(({ fee }) => fee);
  if (fees.length > 0) return { lowest: Math.min(...fees), highest: Math.max(...fees) };
  return doctor.standingFee === null ? null : { lowest: doctor.standingFee, highest: doctor.standingFee };
}
