import { ownRecords } from './ownRecords';
import { recordsOfAppointment } from './recordsOfAppointment';

export const fetchPatientHealthRecordsAction = () => ({ ...ownRecords.request(), payload: '' });
export const {
  success: fetchPatientHealthRecordsSuccessAction,
  failure: fetchPatientHealthRecordsErrorAction,
  toggle: fetchPatientHealthRecordsUpdateSuccessOrErrorToggleAction,
} = ownRecords;

export const {
  request: fetchPatientGenericHealthRecordsBYAppointmentIdAction,
  success: fetchPatientGenericHealthRecordsBYAppointmentIdSuccessAction,
  failure: fetchPatientGenericHealthRecordsBYAppointmentIdErrorAction,
  toggle: fetchPatientGenericHealthRecordsBYAppointmentIdSuccessOrErrorToggleAction,
  reset: fetchPatientGenericHealthRecordsBYAppointmentIdResetAction,
} = recordsOfAppointment;
