import type { AppointmentLabGroup, AppointmentPrescription, HtmlText, NamedBoth } from '@/records';

export interface Prescription extends Omit<AppointmentPrescription, 'medicationRouteDTO'> {
  route: NamedBoth;
}

/** What the doctor wrote down about one appointment. */
export interface VisitNotes {
  diagnosis: HtmlText | null;
  followUpInstructions: HtmlText | null;
  doctorNotes: HtmlText | null;
  /** Free text, beside the single medicines in `prescriptions`. */
  prescription: string | null;
  prescriptions: Prescription[];
  labs: AppointmentLabGroup[];
}

export const OTHER_DIAGNOSTICS = { id: 1, name: 'Other Diagnostics' };

export const emptyNotes = (): VisitNotes => ({
  diagnosis: null,
  followUpInstructions: null,
  doctorNotes: null,
  prescription: null,
  prescriptions: [],
  labs: [{ ...OTHER_DIAGNOSTICS, labs: [] }],
});
