import type { ClinicId, DoctorClinicStatus } from '@/records';
import { DoctorKind } from './doctors';
import type { Clinic, Doctor, State } from './State';

/** A doctor's link to a clinic. There is one at most for each pair. */
export interface Membership {
  doctor: Doctor;
  clinic: Clinic;
  status: DoctorClinicStatus;
}

export const MembershipStatus = {
  ACCEPTED: 1,
  WAITS_FOR_DOCTOR: 2,
  WAITS_FOR_CLINIC: 3,
  DECLINED_BY_DOCTOR: 12,
  DECLINED_BY_CLINIC: 13,
} as const;

export const membershipAt = (state: State, doctor: Doctor, clinicId: ClinicId) =>
  state.memberships.find((each) => each.doctor === doctor && each.clinic.id === clinicId);

/** The doctors whom patients find at the wanted clinics, each once. */
export function doctorsAt(state: State, isWanted: (clinic: Clinic) => boolean = () => true) {
  const members = state.memberships
    .filter(({ clinic, status }) => status === MembershipStatus.ACCEPTED && isWanted(clinic))
    .map(({ doctor }) => doctor);
  return [...new Set(members)].filter((doctor) => doctor.public && doctor.type !== DoctorKind.ONLINE);
}
