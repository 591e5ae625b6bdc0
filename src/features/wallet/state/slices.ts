export { AddCreditStripeReducer } from './card';
export { AddCreditICashReducer } from './iCash';
export { AddCreditReducer, SendPatientPaymentOtpReducer } from './miza';
export { FetchDoctorPaymentHistoryReducer, FetchPatientPaymentHistoryReducer } from './paymentHistory';
export { AddCreditSADADReducer, SadadResendOTPReducer, TopUpSadadReducer } from './sadad';
export { GetTokenFromTadawulReducer } from './tadawul';
