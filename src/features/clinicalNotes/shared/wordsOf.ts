import { isRTL } from '@/foundation/i18n';
import type { AppointmentPrescription, NamedBoth } from '@/records';
import {
  brandChoice,
  frequencyChoice,
  namedChoice,
  routeChoice,
  type PrescriptionLookupItem,
} from '../state/choices';

/** A name that the doctor has typed takes the place of "Other", and of a choice that the record lacks. */
const nameOrTyped = (choice?: PrescriptionLookupItem | null, typed?: string) =>
  (!choice || choice.isOther ? typed || choice?.name : choice.name) ?? '';

/** The parts of a stored prescription in words. A missing part is "". */
export function wordsOf(prescription: AppointmentPrescription, inArabic = isRTL) {
  const {
    medicationBrandDTO: brand,
    medicationRouteDTO: route,
    medicationFrequencyDTO: frequency,
  } = prescription;
  const typed = prescription.appointmentPrescriptionMeta;
  const nameOf = (entry?: NamedBoth | null) => (entry ? namedChoice(entry, inArabic).name : '');
  return {
    medication: nameOrTyped(brand && brandChoice(brand, inArabic), typed?.otherMedicationName),
    route: nameOrTyped(route && routeChoice(route), typed?.otherRouteName),
    frequency: frequency ? frequencyChoice(frequency, inArabic).name : '',
    frequencyUnit: nameOf(prescription.medicationFrequencyUnitDTO),
    duration: nameOf(prescription.medicationDurationDTO),
    durationUnit: nameOf(prescription.medicationDurationUnitDTO),
  };
}
