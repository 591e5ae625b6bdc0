/** The numbers by which the back end describes money. `shared/PaymentConstants` adds their labels. */
export { PAYMENT_METHOD, PAYMENT_STATUS } from '@/foundation/config/Constants';

// The type of a wallet transaction
export const REFUND = 100;
export const MIZA_TOP_UP = 130;
export const ICASH_TOP_UP = 131;
export const SADAD_TOP_UP = 132;
export const PAYMENT_BOOTH_TOP_UP = 134;
export const LOCAL_CARD_TOP_UP = 135;
export const STRIPE_TOP_UP = 136;
export const PROMOTIONAL_MONEY = 140;
export const PROMOTIONAL_MONEY_CHANGE = 141;
export const PROMOTIONAL_CODE_TOP_UP = 142;
export const APPOINTMENT_PAYMENT = 200;
export const APPOINTMENT_BOOKING_COMMISSION = 201;
export const PATIENT_WALLET_DEDUCTION = 202;
export const WALLET_DEDUCTION = 203;
export const CHAT_EXTENSION_PAYMENT = 204;
export const PATIENT_NO_SHOW = 400;
export const APPOINTMENT_FEE = 410;
export const DOCTOR_REFUND = 420;
export const APPOINTMENT_PENALTY = 430;
export const CHAT_EXTENSION_FEE = 440;
export const WITHDRAW = 500;
export const DOCTOR_WALLET_DEDUCTION = 510;

// The payment status of an appointment
export const PATIENT_PENDING = 0;
export const PATIENT_PAID = 1;
export const PATIENT_REFUNDED = 2;
export const FINALIZED = 3;
export const PATIENT_NOT_PAID = 4;
export const REFUND_TO_DOCTOR_BY_ADMIN = 5;
export const REFUND_TO_PATIENT_BY_ADMIN = 6;
export const PATIENT_PARTIALLY_REFUNDED = 7;
export const PATIENT_PAID_FOR_CHAT_EXTENSION = 8;
export const PATIENT_REFUNDED_AFTER_CHAT_EXTENSION = 9;

// The credit from which a fee is paid
export const PAY_WITH_REAL_CREDIT = 0;
export const PAY_WITH_PROMOTIONAL_CREDIT = 1;
export const PAY_WITH_BOTH_CREDIT = 2;
export const PAY_LATER = 3;
