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

function* refreshDoctorView(_: unknown, { appointmentId }: AboutAppointment): SagaIterator {
  yield put(doctorViewRefresh.request({ appointmentId }));
}

function* followApproval(answer: unknown, request: AboutAppointment): SagaIterator {
  yield call(refreshDoctorView, answer, request);
  yield call(openChatOfApproved, request);
}

const ofCall = { changes: [appointmentDetails], then: refreshDoctorView };
const ofStatus = { changes: [appointmentDetails, ...doctorLists, doctorCalendar], then: refreshDoctorView };
/** The fee reaches the doctor's wallet, whose balance the profile carries. */
const ofVerdict = { changes: [...ofStatus.changes, doctorProfile, doctorPaymentHistory] };

export const doctorActions: Handlers = [
  handle(approveAppointment, { ...ofStatus, then: followApproval }),
  handle(declineAppointment, ofStatus),
  handle(cancelAppointment, ofStatus),
  handle(referAppointment, ofStatus),
  handle(conductedAppointment, ofVerdict),
  handle(notConductedAppointment, ofVerdict),
  handle(updateDoctorCallPatientStatus, ofCall),
];
