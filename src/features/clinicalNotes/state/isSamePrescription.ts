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
  // The server may leave out a route that was typed.
  (stored.medicationRouteDTO?.id ?? OTHER_ROUTE_ID) === sent.medicationRouteDTO.id &&
  typedIn(stored) === typedIn(sent);
