/** Words for the visit report. It goes to pharmacies and labs, so they stay English when the app runs in Arabic. */
import { fullName } from '@/foundation/format/fullName';
import type { AppointmentDTO, AppointmentPrescription } from '@/records';
import { wordsOf } from '../shared/wordsOf';

const GENDERS = new Map<unknown, string>([
  ['M', 'Male'],
  ['F', 'Female'],
]);

/**
 * The person who was seen. A patient can book for somebody else: then the report must not show the date of birth
 * and the blood group of the patient who booked.
 */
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

/** The four cells of a prescription in the report: name, frequency, duration and route. */
export function cellsOf(prescription: AppointmentPrescription) {
  const { medication, frequency, frequencyUnit, duration, durationUnit, route } = wordsOf(
    prescription,
    false,
  );
  const period = [unlessNone(frequencyUnit), duration && `for ${duration}`, unlessNone(durationUnit)];
  return [medication, frequency, period.filter(Boolean).join(' '), route];
}
