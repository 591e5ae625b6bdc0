import type { DoctorId, HtiNumber } from '@/records';

/** Doctors call out on it, one at a time. */
export interface VoiceLine extends HtiNumber {
  lentTo?: DoctorId;
  lentUntil: number;
}
