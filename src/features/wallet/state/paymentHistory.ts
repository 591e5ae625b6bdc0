/*
 * Fetches the wallet transactions of a patient or a doctor and offers each list through a slice of
 * its own. Both reads share one helper, which passes the list through usableList.
 */
import { ApiResponseClient, Endpoints, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { WalletTransaction } from '@/records';

/** The answer holds the whole history, oldest first. */
async function readHistory(url: string) {
  const answer = await ApiResponseClient.getRequestData<WalletTransaction[]>(url);
  return { ...answer, data: usableList(answer.data) };
}

/**
 * Also called by topUpOnce, which counts the top-ups in a fresh answer before it sends one, not in
 * the slice's list.
 */
export const readPatientHistory = () => readHistory(Endpoints.FETCH_PATIENT_PAYMENT_HISTORY_URL);

export const patientPaymentHistory = readOperation({
  type: 'FETCH_PATIENT_PAYMENT_HISTORY',
  field: 'data',
  run: async () => (await readPatientHistory()).data,
});

export const doctorPaymentHistory = readOperation({
  type: 'FETCH_DOCTOR_PAYMENT_HISTORY',
  field: 'data',
  run: async () => (await readHistory(Endpoints.FETCH_DOCTOR_PAYMENT_HISTORY_URL)).data,
});

export const FetchPatientPaymentHistoryReducer = requestSlice([patientPaymentHistory]);
export const FetchDoctorPaymentHistoryReducer = requestSlice([doctorPaymentHistory]);
