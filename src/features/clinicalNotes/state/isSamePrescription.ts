import type { AppointmentPrescription, AppointmentPrescriptionRequest } from '@/records';
import { OTHER_ROUTE_ID } from './choices';

const CHOSEN = [
  'medicationBrandDTO',
  'medicationFrequencyDTO',
  'medicationFrequencyUnitDTO',
  'medicationDurationDTO',
  'medicationDurationUnitDTO',
] as const;

const typedIn = ({ appointmentPrescriptionMeta: meta, note }: Omit<AppointmentPrescription, 'id'>) =>
  [meta?.otherMedicationName, meta?.otherRouteName, note].map((text) => text ?? '').join('\n');

export const isSamePrescription = (stored: AppointmentPrescription, sent: AppointmentPrescriptionRequest) =>
  CHOSEN.every((part) => stored[part]?.id === sent[part].id) &&
  // Where the doctor has typed the route, the server may answer without one.
  (stored.medicationRouteDTO?.id ?? OTHER_ROUTE_ID) === sent.medicationRouteDTO.id &&
  typedIn(stored) === typedIn(sent);
