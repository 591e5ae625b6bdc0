export { FetchDoctorPaymentHistoryReducer, FetchPatientPaymentHistoryReducer } from './paymentHistory';
