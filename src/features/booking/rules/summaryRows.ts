/** The rows in which the summary of an online visit differs from that of a visit to a clinic. */
import { entryName } from '@/features/clinics/shared/clinicTexts';
import { fullName } from '@/foundation/format/fullName';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { PatientAvailabilitySlot } from '@/records';
import type { ClinicSlot, ModeOfConsultation } from '../state/types';
import { clinicTimeText, lengthText, spanText } from './slotTexts';

/** A row without a value is not shown. */
export type SummaryRow = [label: TranslationKey, value: string | undefined | false | null];

export function onlineRows(
  slot: PatientAvailabilitySlot | undefined,
  mode: ModeOfConsultation,
): SummaryRow[] {
  const modes = [mode.video && t('doctorFilter:video'), mode.message && t('doctorFilter:chat')]
    .filter(Boolean)
    .join(' + ');
  return [
    ['availabilities:selectedTime', slot && spanText(slot)],
    ['doctorProfile:consultationMode', slot ? `${modes} · ${lengthText(slot)}` : modes],
  ];
}

export const clinicRows = (
  slot: ClinicSlot | undefined,
  patient: Parameters<typeof fullName>[0],
): SummaryRow[] => [
  ['availabilities:selectedTime', slot && spanText(slot, clinicTimeText)],
  ['AppointmentWizardDetails:duration', slot && lengthText(slot)],
  ['AppointmentDetails:clinic', slot && entryName(slot)],
  ['patientCard:patientName', fullName(patient)],
];
