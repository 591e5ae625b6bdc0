/*
 * Runs the top-up requests as sagas and reads the patient's profile and history again after those
 * that may have changed them. Operations that only prepare a payment go through the plain
 * `handle`.
 */
import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put, takeEvery } from 'redux-saga/effects';
import { isInDoubt } from '@/foundation/api';
import { handle, perform, together, type Operation, type Outcome } from '@/foundation/request';
import { fetchPatientPaymentDataAction, fetchPatientProfileAction } from '@/store/actions';
import { cardCharge } from '../state/card';
import { iCashDeposit } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';
import { sadadPayment, sadadResend, sadadValidation } from '../state/sadad';
import { tadawulToken } from '../state/tadawul';

/** Balances and history are read again whenever money has come in, or may have. */
function* handleTopUp<Request, Data>(topUp: Operation<Request, Data>): SagaIterator {
  // `takeEvery` starts a separate run for each request action, so one still waiting for its answer
  // does not hold up the next.
  yield takeEvery(topUp.types.request, function* (action: UnknownAction): SagaIterator {
    const outcome: Outcome<Data> | undefined = yield call(() => perform(topUp, action));
    // A clear refusal ends here. Success and a failure that leaves the outcome open both go on to
    // the two reads.
    if (!outcome?.ok && !isInDoubt(outcome?.failure)) return;
    yield put(fetchPatientProfileAction());
    yield put(fetchPatientPaymentDataAction());
  });
}

export const watchTopUps = together(
  () => handle(mizaCode),
  () => handleTopUp(mizaDeposit),
  () => handleTopUp(iCashDeposit),
  () => handle(sadadValidation),
  () => handleTopUp(sadadPayment),
  () => handle(sadadResend),
  () => handle(tadawulToken),
  () => handleTopUp(cardCharge),
);
