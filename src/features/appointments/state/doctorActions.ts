import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { DoctorCallStatus, NotConductedReason, ReferRequest } from '@/records';
import type { AboutAppointment } from './appointmentRequests';
import { AppointmentStatus as Status } from './AppointmentStatus';
import { moveTo } from './moveTo';

type WithReason = AboutAppointment & { reason: string };
type NotConducted = AboutAppointment & { type: NotConductedReason | ''; otherNotConductedReason: string };

const addressOf = (url: string, { appointmentId }: AboutAppointment) => url + pathOf(appointmentId);

/** The server wants the key also without a value. */
const typeQuery = (type: number | '') => `?type=${type}`;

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

export type StatusMove = keyof typeof statusMoves;

const shared = { names: { reset: 'RESET_APPOINTMENT_DATA' }, fetchFirstTime: false } as const;

export const approveAppointment = operation({
  ...shared,
  type: 'APPROVE_APPOINTMENT',
  field: 'approveAppointment',
  suffix: 'ApproveAppointment',
  run: statusMoves.approve.run,
});

export const declineAppointment = operation({
  ...shared,
  type: 'DECLINE_APPOINTMENT',
  field: 'declineAppointment',
  suffix: 'DeclineAppointment',
  run: statusMoves.decline.run,
});

export const cancelAppointment = operation({
  ...shared,
  type: 'CANCEL_APPOINTMENT',
  field: 'cancelAppointment',
  suffix: 'CancelAppointment',
  run: statusMoves.cancel.run,
});

export const referAppointment = operation({
  ...shared,
  type: 'REFER_APPOINTMENT',
  field: 'referAppointment',
  suffix: 'ReferAppointment',
  run: statusMoves.refer.run,
});

export const conductedAppointment = operation({
  ...shared,
  type: 'CONDUCTED_APPOINTMENT',
  field: 'conductedAppointment',
  suffix: 'ConductedAppointment',
  run: statusMoves.conducted.run,
});

export const notConductedAppointment = operation({
  ...shared,
  type: 'NOT_CONDUCTED_APPOINTMENT',
  field: 'notConductedAppointment',
  suffix: 'NotConductedAppointment',
  run: statusMoves.notConducted.run,
});

export const updateDoctorCallPatientStatus = operation({
  ...shared,
  type: 'UPDATE_DOCTOR_CALL_PATIENT_STATUS',
  field: 'updateDoctorCallPatientStatus',
  suffix: 'UpdateDoctorCallPatientStatus',
  run: (request: AboutAppointment & { type: DoctorCallStatus }) =>
    ApiClient.putRequestDataText(
      addressOf(Endpoints.UPDATE_DOCTOR_CALL_PATIENT_STATUS_URL, request) + typeQuery(request.type),
    ),
});

export const markAppointmentAsPaymentCollected = operation({
  ...shared,
  type: 'MARK_APPOINTMENT_PAYMENT_COLLECTED',
  field: 'markAppointmentAsPaymentCollected',
  suffix: 'MarkAppointmentAsPaymentCollected',
  run: (request: AboutAppointment) =>
    ApiClient.putRequestData(addressOf(Endpoints.MARK_APPOINTMENT_AS_PAYMENT_COLLECTED_URL, request)),
});

export const markAppointmentAsPaymentNotCollected = operation({
  ...shared,
  type: 'MARK_APPOINTMENT_PAYMENT_NOT_COLLECTED',
  field: 'markAppointmentAsPaymentNotCollected',
  suffix: 'MarkAppointmentAsPaymentNotCollected',
  run: (request: AboutAppointment) =>
    ApiClient.putRequestData(addressOf(Endpoints.MARK_APPOINTMENT_AS_PAYMENT_NOT_COLLECTED_URL, request)),
});

export const AppointmentStatusChangeReducer = requestSlice([
  approveAppointment,
  declineAppointment,
  cancelAppointment,
  referAppointment,
  conductedAppointment,
  notConductedAppointment,
  updateDoctorCallPatientStatus,
  markAppointmentAsPaymentCollected,
  markAppointmentAsPaymentNotCollected,
]);
