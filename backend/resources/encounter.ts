/*
 * Hands out call passes and chat ids to the parties of an appointment. Both lookups go through
 * ownAppointment, so a stranger gets the same 404 as for an appointment that does not exist. A
 * pass request then checks that the call is open, notes the caller and issues the token, in that
 * order.
 */
import type { ChannelInfo, EncounterJoin } from '@/records';
import { signedIn, signedInDoctor } from '../http/caller';
import * as input from '../http/input';
import { DONE, resource } from '../http/resource';
import { ownAppointment } from '../model/appointments';
import { noteCaller, requireOpenCall } from '../model/callRules';
import { issueCallToken } from '../model/calls';
import { appointmentView } from '../views/appointmentView';

export const encounter = resource({
  'GET /api/agora/rtc': 'signed in',
  'GET /api/encounter/join/:id': 'doctor',
  'POST /api': 'signed in',
});

encounter.get('/api/agora/rtc', (c) => {
  const { state } = c.var;
  const caller = signedIn(c);
  const appointment = ownAppointment(state, caller, input.wholeNumber(c.req.query('appointmentId')));
  requireOpenCall(appointment);
  // Noting the caller changes state, so it must follow the check: a refused request leaves no
  // trace. It also precedes appointmentView, so the reply shows the appointment as this entry has
  // left it.
  noteCaller(state, appointment, caller);
  return c.json<ChannelInfo>({
    agoraAppId: 'local',
    tokenInformation: {
      ...issueCallToken(state, appointment, caller),
      appointmentDTO: { ...appointmentView(c, appointment), doctorId: appointment.doctor.id },
    },
  });
});

/** The encounter's chat has the id of its appointment. */
encounter.get('/api/encounter/join/:id', (c) =>
  c.json<EncounterJoin>({
    chatid: ownAppointment(c.var.state, signedInDoctor(c), input.wholeNumber(c.req.param('id'))).id,
  }),
);

/** Audit records of encounters. Nothing here reads them. */
encounter.post('/api', (c) => signedIn(c) && c.json(DONE));
