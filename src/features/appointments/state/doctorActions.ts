/*
 * Holds the writes by which a doctor changes an appointment. Each entry of `statusMoves` joins the
 * statuses that a move leads to with the request that asks for it, and `statusChange` makes an
 * operation of its `run`. The call status is no such move, so its operation uses `settled`
 * directly and compares the appointment read back with what was asked.
 */
import { ApiClient, Endpoints, pathOf, settled } from '@/foundation/api';
import { operation, type OnceOnly } from '@/foundation/request';
import type { DoctorCallStatus, NotConductedReason, ReferRequest } from '@/records';
import { readBack, type AboutAppointment } from './appointmentRequests';
import { AppointmentStatus as Status } from './AppointmentStatus';
import { moveTo } from './moveTo';

type WithReason = AboutAppointment & { reason: string };
/**
 * An empty `type` gives the query `?type=`, while the reason 0 gives `?type=0`, so the two stay
 * distinct.
 */
type NotConducted = AboutAppointment & { type: NotConductedReason | ''; otherNotConductedReason: string };

const addressOf = (url: string, { appointmentId }: AboutAppointment) => url + pathOf(appointmentId);

/** The server wants `type` in the address even without a value. */
const typeQuery = (type: number | '') => `?type=${type}`;

/**
 * Approving and declining share an address and differ in its last part, 1 or 2. The last two moves
 * name two statuses each, as an instant appointment has its own: conducted is 5 or 106, not
 * conducted 6 or 107.
 */
export const statusMoves = {
  approve: moveTo([Status.APPROVED], (request: AboutAppointment) =>
    ApiClient.putRequestData1(
      `${addressOf(Endpoints.APPROVE_DECLINE_APPOINTMENT_STATUS_URL, request)}/1`,
      '',
    ),
  ),
  decline: moveTo([Status.REJECTED], (request: WithReason) =>
    ApiClient.putRequestDataText(
      `${addressOf(Endpoints.APPROVE_DECLINE_APPOINTMENT_STATUS_URL, request)}/2`,
      request.reason,
    ),
  ),
  cancel: moveTo([Status.CANCELLED], (request: WithReason) =>
    ApiClient.putRequestDataText(addressOf(Endpoints.CANCEL_APPOINTMENT_STATUS_URL, request), request.reason),
  ),
  refer: moveTo([Status.REFERRED], (request: AboutAppointment & { data: ReferRequest }) =>
    ApiClient.putRequestDataText(
      addressOf(Endpoints.REFER_APPOINTMENT_STATUS_URL, request),
      JSON.stringify(request.data),
    ),
  ),
  conducted: moveTo([Status.CONDUCTED, Status.INSTANT_CONDUCTED], (request: AboutAppointment) =>
    ApiClient.putRequestDataText(addressOf(Endpoints.CONDUCTED_APPOINTMENT_STATUS_URL, request)),
  ),
  notConducted: moveTo([Status.NOT_CONDUCTED, Status.INSTANT_NOT_CONDUCTED], (request: NotConducted) =>
    ApiClient.putRequestDataText(
      addressOf(Endpoints.NOT_CONDUCTED_APPOINTMENT_STATUS_URL, request) + typeQuery(request.type),
      request.otherNotConductedReason,
    ),
  ),
};

/**
 * Derived from the keys, so adding or renaming a move changes this type too.
 */
export type StatusMove = keyof typeof statusMoves;

/**
 * One reset type for all operations in this file.
 */
const names = { reset: 'RESET_APPOINTMENT_DATA' };

/**
 * `Request` is inferred from the move, so `declineAppointment` demands a reason and
 * `referAppointment` its data.
 */
const statusChange = <Request extends object>(type: string, { run }: OnceOnly<Request, { reply: unknown }>) =>
  operation({ type, names, run });

export const approveAppointment = statusChange('APPROVE_APPOINTMENT', statusMoves.approve);
export const declineAppointment = statusChange('DECLINE_APPOINTMENT', statusMoves.decline);
export const cancelAppointment = statusChange('CANCEL_APPOINTMENT', statusMoves.cancel);
export const referAppointment = statusChange('REFER_APPOINTMENT', statusMoves.refer);
export const conductedAppointment = statusChange('CONDUCTED_APPOINTMENT', statusMoves.conducted);
export const notConductedAppointment = statusChange('NOT_CONDUCTED_APPOINTMENT', statusMoves.notConducted);

export const updateDoctorCallPatientStatus = operation({
  type: 'UPDATE_DOCTOR_CALL_PATIENT_STATUS',
  names,
  // The second function reads the appointment back and gives true if it has the requested call
  // status, otherwise undefined and never false. The comparison is strict, so a status of 0
  // matches as well.
  run: (request: AboutAppointment & { type: DoctorCallStatus }) =>
    settled<unknown>(
      ApiClient.putRequestDataText(
        addressOf(Endpoints.UPDATE_DOCTOR_CALL_PATIENT_STATUS_URL, request) + typeQuery(request.type),
      ),
      async () => (await readBack(request)).doctorCallStatus === request.type || undefined,
    ),
});
