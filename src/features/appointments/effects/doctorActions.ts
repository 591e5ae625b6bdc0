/*
 * Ties each action of a doctor to what must follow it. In the options for `handle`, `changes`
 * names the requests whose data the action affects, and `then` is a saga to run afterwards. Three
 * sets of options are shared, from the narrow one for a call status to the wide one for a verdict
 * on the visit.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { doctorCalendar } from '@/features/calendar/state/doctorCalendar';
import { doctorProfile } from '@/features/profiles/state/doctorProfile';
import { doctorPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, type Handlers } from '@/foundation/request';
import { appointmentDetails } from '../state/appointmentDetails';
import type { AboutAppointment } from '../state/appointmentRequests';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  referAppointment,
  updateDoctorCallPatientStatus,
} from '../state/doctorActions';
import { doctorLists } from '../state/doctorAppointments';
import { doctorViewRefresh } from '../state/doctorView';
import { openChatOfApproved } from './openChatOfApproved';

/**
 * The server's answer is ignored; the appointment's id from the request is enough to ask for a
 * fresh view.
 */
function* refreshDoctorView(_: unknown, { appointmentId }: AboutAppointment): SagaIterator {
  yield put(doctorViewRefresh.request({ appointmentId }));
}

/**
 * The refresh merely dispatches a request, so opening the chat does not wait for the new data.
 */
function* followApproval(answer: unknown, request: AboutAppointment): SagaIterator {
  yield call(refreshDoctorView, answer, request);
  yield call(openChatOfApproved, request);
}

const afterCallStatus = { changes: [appointmentDetails], then: refreshDoctorView };
/**
 * A move changes the lists and the calendar besides the details, whereas a call status leaves
 * those two alone.
 */
const afterMove = { changes: [appointmentDetails, ...doctorLists, doctorCalendar], then: refreshDoctorView };
/** Whether a visit took place decides about its fee, and so about the doctor's balance in his profile. */
const afterVerdict = { changes: [...afterMove.changes, doctorProfile, doctorPaymentHistory] };

/**
 * In the approval's entry `then` comes after the spread and so replaces the shared one;
 * `followApproval` calls `refreshDoctorView` itself.
 */
export const doctorActions: Handlers = [
  handle(approveAppointment, { ...afterMove, then: followApproval }),
  handle(declineAppointment, afterMove),
  handle(cancelAppointment, afterMove),
  handle(referAppointment, afterMove),
  handle(conductedAppointment, afterVerdict),
  handle(notConductedAppointment, afterVerdict),
  handle(updateDoctorCallPatientStatus, afterCallStatus),
];
