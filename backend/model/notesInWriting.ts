import type { AppointmentId, NotificationSubType } from '@/records';
import { notesChanged, tell } from './appointmentNews';
import { isAccepted, ownAppointment, requireStatus } from './appointments';
import type { Doctor, State } from './State';
import { emptyNotes, type VisitNotes } from './VisitNotes';

/** The notes of an appointment about which this doctor may write. Nothing changes before `save`. */
export function notesInWriting(state: State, doctor: Doctor, id: AppointmentId) {
  const appointment = ownAppointment(state, doctor, id);
  requireStatus(isAccepted(appointment));
  const notes = state.visitNotes.get(id) ?? emptyNotes();

  /** With `told` the patient is notified. */
  function save(changes: Partial<VisitNotes>, told?: NotificationSubType) {
    state.visitNotes.set(id, { ...notes, ...changes });
    if (!told) return;
    tell(state, appointment, notesChanged(told)(appointment), { from: doctor, to: appointment.patient });
  }

  return { notes, save };
}
