import type { AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';

const CHOSEN = [
  'medicationBrandDTO',
  'medicationRouteDTO',
  'medicationFrequencyDTO',
  'medicationFrequencyUnitDTO',
  'medicationDurationDTO',
  'medicationDurationUnitDTO',
] as const;

const typedIn = ({ appointmentPrescriptionMeta: meta, note }: Omit<AppointmentPrescription, 'id'>) =>
  [meta?.otherMedicationName, meta?.otherRouteName, note].map((text) => text ?? '').join('\n');

export const isSamePrescription = (stored: AppointmentPrescription, sent: AppointmentPrescriptionRequest) =>
  CHOSEN.every((part) => stored[part]?.id === sent[part].id) && typedIn(stored) === typedIn(sent);
