/*
 * Gives the action creators of the wallet's operations names of their own for the rest of the app.
 * Each block takes the creators out of one operation and adds no logic, so an action made through
 * these names is the operation's own. The names left of the colons must match those of the
 * operation; the ones on the right are what other code imports.
 */
import { cardCharge } from './card';
import { iCashDeposit } from './iCash';
import { mizaCode, mizaDeposit } from './miza';
import { doctorPaymentHistory, patientPaymentHistory } from './paymentHistory';
import { sadadPayment, sadadResend, sadadValidation } from './sadad';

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

/**
 * This is the one block that also takes out reset.
 */
export const {
  request: sendPatientPaymentOtpAction,
  success: sendPatientPaymentOtpSuccessAction,
  failure: sendPatientPaymentOtpErrorAction,
  toggle: sendPatientPaymentOtpSuccessOrErrorToggleAction,
  reset: sendPatientPaymentOtpReset,
} = mizaCode;

/**
 * These names mention no provider, but they belong to the Miza deposit alone.
 */
export const {
  request: addCreditAction,
  success: addCreditSuccessAction,
  failure: addCreditErrorAction,
  toggle: addCreditSuccessErrorToggleAction,
} = mizaDeposit;

export const {
  request: addCreditICashAction,
  success: addCreditICashSuccessAction,
  failure: addCreditICashErrorAction,
  toggle: addCreditICashSuccessErrorToggleAction,
} = iCashDeposit;

/**
 * Sadad takes three operations. The addCredit names stand for its validation, the topUp names
 * below for the payment itself, and the last ones for sending the code again.
 */
export const {
  request: addCreditSADADAction,
  success: addCreditSADADSuccessAction,
  failure: addCreditSADADErrorAction,
  toggle: addCreditSADADSuccessErrorToggleAction,
} = sadadValidation;

export const {
  request: topUpSADADAction,
  success: topUpSADADSuccessAction,
  failure: topUpSADADErrorAction,
  toggle: topUpSADADSuccessErrorToggleAction,
} = sadadPayment;

export const {
  request: sadadResendOTPAction,
  success: sadadResendOTPSuccessAction,
  failure: sadadResendOTPErrorAction,
  toggle: sadadResendOTPSuccessErrorToggleAction,
} = sadadResend;

export const {
  request: addCreditStripeAction,
  success: addCreditStripeSuccessAction,
  failure: addCreditStripeErrorAction,
  toggle: addCreditStripeSuccessErrorToggleAction,
} = cardCharge;
