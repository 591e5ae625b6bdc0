import { watchDoctorPaymentHistory, watchPatientPaymentHistory } from './paymentHistory';

export const walletGroups = [watchPatientPaymentHistory, watchDoctorPaymentHistory];
