import { signedIn, signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { resource, type Call } from '../http/resource';
import { isChatOpen, isStanding } from '../model/appointments';
import type { Appointment, Patient } from '../model/State';
import { found } from '../refusals';
import { appointmentView } from '../views/appointmentView';

export const appointments = resource({
  'GET /api/appointment/patient/view': 'patient',
  'GET /api/appointment/patient/upcoming': 'patient',
  'GET /api/appointment/patient/view/:id': 'signed in',
});

/** The latest booking first. */
const listOf = (c: Call, patient: Patient, keep: (appointment: Appointment) => boolean) =>
  c.var.state.appointments
    .filter((appointment) => appointment.patient === patient && keep(appointment))
    .sort((a, b) => b.createdAt - a.createdAt || b.id - a.id)
    .map((appointment) => appointmentView(c, appointment));

const isUpcoming = (appointment: Appointment) =>
  (isStanding(appointment) && appointment.end > Date.now()) ||
  (appointment.modes.chatOnly && isChatOpen(appointment));

appointments.get('/api/appointment/patient/view', (c) => {
  const patient = signedInPatient(c);
  const place = input.optional(c.req.query('filter'), input.oneOf(['clinic', 'online']));
  return c.json(listOf(c, patient, ({ clinic }) => !place || place === (clinic ? 'clinic' : 'online')));
});

appointments.get('/api/appointment/patient/upcoming', (c) =>
  c.json(listOf(c, signedInPatient(c), isUpcoming)),
);

appointments.get('/api/appointment/patient/view/:id', (c) => {
  const caller = signedIn(c);
  const wanted = input.wholeNumber(c.req.param('id'));
  const appointment = c.var.state.appointments.find(
    ({ id, patient, doctor }) => id === wanted && (patient === caller || doctor === caller),
  );
  return c.json(appointmentView(c, found(appointment)));
});
