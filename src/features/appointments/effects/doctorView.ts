/*
 * Opening the doctor's view goes through `handleLatest` and its refresh through `handle`; one saga
 * joins both.
 */
import { handle, handleLatest, together } from '@/foundation/request';
import { doctorViewRefresh, patientDataForDoctor } from '../state/doctorView';

export const watchFetchPatientDataForDoctorView = () => handleLatest(patientDataForDoctor);
export const watchUpdateAppointmentDetailsSaga = () => handle(doctorViewRefresh);

export const fetchPatientDataForDoctorViewSaga = together(
  watchFetchPatientDataForDoctorView,
  watchUpdateAppointmentDetailsSaga,
);
