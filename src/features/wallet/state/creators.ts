import { doctorPaymentHistory, patientPaymentHistory } from './paymentHistory';

export const {
  request: fetchPatientPaymentDataAction,
  success: fetchPatientPaymentDataSuccessAction,
  failure: fetchPatientPaymentDataErrorAction,
  toggle: fetchPatientPaymentDataSuccessOrErrorToggleAction,
} = patientPaymentHistory;

export const {
  request: fetchDoctorPaymentDataAction,
  success: fetchDoctorPaymentDataSuccessAction,
  failure: fetchDoctorPaymentDataErrorAction,
  toggle: fetchDoctorPaymentDataSuccessOrErrorToggleAction,
} = doctorPaymentHistory;
