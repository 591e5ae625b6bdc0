import { MembershipStatus as Status, type Membership } from '../model/memberships';
import type { CommonState } from '../model/State';
import { byId } from './byId';
import { OMAR } from './doctorTable';

/** Omar works at clinics 1 and 2. With these memberships his list of clinics shows every other status too. */
const OMARS_OTHERS = [
  [3, Status.WAITS_FOR_DOCTOR],
  [4, Status.WAITS_FOR_CLINIC],
  [5, Status.DECLINED_BY_DOCTOR],
  [6, Status.DECLINED_BY_CLINIC],
] as const;

export const seedMemberships = ({ doctors, clinics }: CommonState): Membership[] => [
  ...doctors.flatMap((doctor) =>
    clinics
      .filter((clinic) => doctor.windows.some((window) => window.clinic === clinic))
      .map((clinic) => ({ doctor, clinic, status: Status.ACCEPTED })),
  ),
  ...OMARS_OTHERS.map(([id, status]) => ({ doctor: byId(doctors, OMAR), clinic: byId(clinics, id), status })),
];
