/*
 * Builds the reducers that expose the wallet's requests as state with fixed field names. `flagsOf`
 * and `outcomeOf` translate an operation's progress into those fields, and `requestSlice` turns
 * the result into a reducer. The operations are the same ones that the creators use, so an action
 * made there is what moves the state here.
 */
import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { cardCharge } from '../state/card';
import { iCashDeposit } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';
import { sadadPayment, sadadResend, sadadValidation } from '../state/sadad';
import { tadawulToken } from '../state/tadawul';

/** The top-ups have this flag only because its name must stay. It is never true. */
const NEVER_FIRST = { initial: { fetchFirstTime: false } };
/**
 * Shared by the Sadad and Tadawul requests, which differ only in the name of their error field:
 * `topUp(sadadPayment, 'topUpError')` puts the error under `topUpError`.
 */
const topUp = (operation: Parameters<typeof outcomeOf>[0], dataError: string) =>
  outcomeOf(operation, 'data', { fields: { dataError }, fetchFirstTime: false, forgetsFailure: true });
const noError = () => ({ errorStatusCode: null });

/**
 * Does not go through `topUp`, which would also set `fetchFirstTime` to false.
 */
export const AddCreditStripeReducer = requestSlice([
  outcomeOf(cardCharge, 'data', { fields: { dataError: 'addCreditError' }, forgetsFailure: true }),
]);

export const AddCreditICashReducer = requestSlice(
  [flagsOf(iCashDeposit, 'addCredit', { fetchFirstTime: false, forgetsFailure: true })],
  NEVER_FIRST,
);

export const SendPatientPaymentOtpReducer = requestSlice([outcomeOf(mizaCode, 'data')]);

/**
 * Keeps the error a second time, as `errorStatusCode`, next to the renamed flags. A failure fills
 * it; the next request or a toggle sets it back to null, so an old error does not outlast a new
 * try.
 */
export const AddCreditReducer = requestSlice(
  [
    flagsOf(mizaDeposit, 'data', {
      fields: { success: 'isSuccess', error: 'isError', dataError: 'error' },
      fetchFirstTime: false,
      forgetsFailure: true,
    }),
  ],
  {
    initial: { ...NEVER_FIRST.initial, errorStatusCode: null as unknown },
    on: {
      [mizaDeposit.types.request]: noError,
      [mizaDeposit.types.failure]: (_, { error }: { error: unknown }) => ({ errorStatusCode: error }),
      [mizaDeposit.types.toggle]: noError,
    },
  },
);

export const FetchPatientPaymentHistoryReducer = requestSlice([flagsOf(patientPaymentHistory, 'data')]);

export const FetchDoctorPaymentHistoryReducer = requestSlice([flagsOf(doctorPaymentHistory, 'data')]);

export const AddCreditSADADReducer = requestSlice([topUp(sadadValidation, 'addCreditError')], NEVER_FIRST);

export const TopUpSadadReducer = requestSlice([topUp(sadadPayment, 'topUpError')], NEVER_FIRST);

export const SadadResendOTPReducer = requestSlice([topUp(sadadResend, 'sadadResendOtpError')], NEVER_FIRST);

export const GetTokenFromTadawulReducer = requestSlice([topUp(tadawulToken, 'getTokenError')], NEVER_FIRST);
