/*
 * Collects the wallet's three watchers in one list for registration.
 */
import { watchDoctorPaymentHistory, watchPatientPaymentHistory } from './paymentHistory';
import { watchTopUps } from './topUps';

export const walletGroups = [watchPatientPaymentHistory, watchDoctorPaymentHistory, watchTopUps];
