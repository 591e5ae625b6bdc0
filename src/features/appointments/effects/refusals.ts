import { put } from 'redux-saga/effects';
import type { Handler } from '@/foundation/request';
import { appointmentDetails } from '../state/appointmentDetails';
import {
  approveAppointment,
  cancelAppointment,
  conductedAppointment,
  declineAppointment,
  notConductedAppointment,
  referAppointment,
} from '../state/doctorActions';
import { doctorLists } from '../state/doctorAppointments';
import { cancelAppointmentByPatient, payAppointmentFee } from '../state/patientActions';
import { patientLists } from '../state/patientLists';

const failures = [
  cancelAppointmentByPatient,
  payAppointmentFee,
  approveAppointment,
  declineAppointment,
  cancelAppointment,
  referAppointment,
  conductedAppointment,
  notConductedAppointment,
].map(({ types }) => types.failure);

/** A refusal often means that the appointment has moved on without us, as when the other party has cancelled it. */
export const refusals: Handler = {
  types: failures,
  *work() {
    for (const read of [appointmentDetails, ...patientLists, ...doctorLists]) yield put(read.outdated());
  },
};
