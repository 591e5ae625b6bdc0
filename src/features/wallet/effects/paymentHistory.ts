/*
 * Wraps the handlers of both payment histories in functions, so that importing them starts
 * nothing.
 */
import { handleLatest } from '@/foundation/request';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';

export const watchPatientPaymentHistory = () => handleLatest(patientPaymentHistory);
export const watchDoctorPaymentHistory = () => handleLatest(doctorPaymentHistory);
