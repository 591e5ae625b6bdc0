import type { AppointmentPrescription, MedicationRoute, NamedBoth } from '@/records';
import type { Call } from '../http/resource';
import type { Appointment } from '../model/State';
import { emptyNotes, type Prescription } from '../model/VisitNotes';

export const routeView = (c: Call, { id, nameEn, nameAr }: NamedBoth): MedicationRoute => ({
  id,
  name: c.var.language === 'ar' ? nameAr : nameEn,
});

export const prescriptionView = (c: Call, { route, ...rest }: Prescription): AppointmentPrescription => ({
  ...rest,
  medicationRouteDTO: routeView(c, route),
});

/** The members of an appointment that the doctor writes. The doctor's own notes never reach the patient. */
export function visitNotesView(c: Call, { id, doctor }: Appointment) {
  const { state, caller } = c.var;
  const { doctorNotes, prescriptions, labs, ...texts } = state.visitNotes.get(id) ?? emptyNotes();
  return {
    ...texts,
    doctorNotes: caller === doctor ? doctorNotes : null,
    appointmentPrescriptionDTO: prescriptions.map((prescription) => prescriptionView(c, prescription)),
    appointmentLabDTOs: labs,
  };
}
