import type { DoctorId, HtiNumber } from '@/records';

/** A number on which a doctor calls a patient's phone. It is lent to one doctor at a time. */
export interface VoiceLine extends HtiNumber {
  lentTo?: DoctorId;
  lentUntil: number;
}
