import { ApiResponseClient, Endpoints, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { WalletTransaction } from '@/records';

/** The whole history, oldest first. */
const readHistory = async (url: string) =>
  usableList((await ApiResponseClient.getRequestData<WalletTransaction[]>(url)).data);

export const readPatientHistory = () => readHistory(Endpoints.FETCH_PATIENT_PAYMENT_HISTORY_URL);

export const patientPaymentHistory = readOperation({
  type: 'FETCH_PATIENT_PAYMENT_HISTORY',
  field: 'data',
  run: readPatientHistory,
});

export const doctorPaymentHistory = readOperation({
  type: 'FETCH_DOCTOR_PAYMENT_HISTORY',
  field: 'data',
  run: () => readHistory(Endpoints.FETCH_DOCTOR_PAYMENT_HISTORY_URL),
});

export const FetchPatientPaymentHistoryReducer = requestSlice([patientPaymentHistory]);
export const FetchDoctorPaymentHistoryReducer = requestSlice([doctorPaymentHistory]);
