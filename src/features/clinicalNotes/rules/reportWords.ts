/** The report goes to pharmacies and labs, so these words are English in both languages. */
import { fullName } from '@/foundation/format/fullName';
import type { AppointmentDTO, AppointmentPrescription } from '@/records';
import { wordsOf } from '../shared/wordsOf';

const GENDERS = new Map<unknown, string>([
  ['M', 'Male'],
  ['F', 'Female'],
]);

/** Who was seen. Booked for someone else, the report must not bear the birthday and blood of the one who booked. */
export function personOf({ patient, patientMeta }: AppointmentDTO) {
  const isForOther = !!patientMeta?.firstName;
  const person = isForOther ? patientMeta : patient;
  const own = isForOther ? undefined : patient;
  return {
    name: fullName(person),
    gender: GENDERS.get(person?.gender) ?? '',
    dateOfBirth: own?.dateOfBirth ?? '',
    bloodGroup: own?.bloodGroup ?? '',
  };
}

const unlessNone = (unit: string) => (unit === 'N/A' ? '' : unit);

/** Name, frequency, duration and route. */
export function cellsOf(prescription: AppointmentPrescription) {
  const { medication, frequency, frequencyUnit, duration, durationUnit, route } = wordsOf(
    prescription,
    false,
  );
  const period = [unlessNone(frequencyUnit), duration && `for ${duration}`, unlessNone(durationUnit)];
  return [medication, frequency, period.filter(Boolean).join(' '), route];
}
