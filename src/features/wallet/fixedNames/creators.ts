/*
 * Builds the action creators of the wallet's operations under names that the rest of the app
 * calls. `creatorsOf` takes the base name and the operation, so each group of names is tied to one
 * definition in `state`. The optional `reset` or `toggle` names one more creator, where the name
 * does not follow from the base.
 */
import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { cardCharge } from '../state/card';
import { iCashDeposit } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';
import { sadadPayment, sadadResend, sadadValidation } from '../state/sadad';
import { tadawulToken } from '../state/tadawul';

/**
 * The groups are spread into one object, so a name used twice would silently replace the earlier
 * creator. Keep each base name and each `toggle` unique.
 */
export const walletCreators = {
  ...creatorsOf('fetchPatientPaymentData', patientPaymentHistory),
  ...creatorsOf('fetchDoctorPaymentData', doctorPaymentHistory),
  ...creatorsOf('sendPatientPaymentOtp', mizaCode, { reset: 'sendPatientPaymentOtpReset' }),
  ...creatorsOf('addCredit', mizaDeposit, { toggle: 'addCreditSuccessErrorToggleAction' }),
  ...creatorsOf('addCreditICash', iCashDeposit, { toggle: 'addCreditICashSuccessErrorToggleAction' }),
  ...creatorsOf('addCreditSADAD', sadadValidation, { toggle: 'addCreditSADADSuccessErrorToggleAction' }),
  ...creatorsOf('topUpSADAD', sadadPayment, { toggle: 'topUpSADADSuccessErrorToggleAction' }),
  ...creatorsOf('sadadResendOTP', sadadResend, { toggle: 'sadadResendOTPSuccessErrorToggleAction' }),
  ...creatorsOf('addCreditStripe', cardCharge, { toggle: 'addCreditStripeSuccessErrorToggleAction' }),
};

/** It was agreed that the store's `ActionCreators` leaves these out. */
export const walletCreatorsApart = creatorsOf('getTokenFromTadawul', tadawulToken, {
  toggle: 'getTokenFromTadawulSuccessErrorToggleAction',
});
