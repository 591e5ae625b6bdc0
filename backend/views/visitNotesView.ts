import type { Call } from '../http/resource';
import type { Appointment } from '../model/State';
import { emptyNotes } from '../model/VisitNotes';

/** The members of an appointment that the doctor writes. The doctor's own notes never reach the patient. */
export function visitNotesView(c: Call, { id, doctor }: Appointment) {
  const { state, caller, language } = c.var;
  const { doctorNotes, prescriptions, labs, ...texts } = state.visitNotes.get(id) ?? emptyNotes();
  return {
    ...texts,
    doctorNotes: caller === doctor ? doctorNotes : null,
    appointmentPrescriptionDTO: prescriptions.map(({ route, ...prescription }) => ({
      ...prescription,
      medicationRouteDTO: { id: route.id, name: language === 'ar' ? route.nameAr : route.nameEn },
    })),
    appointmentLabDTOs: labs,
  };
}
