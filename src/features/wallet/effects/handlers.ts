import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { isInDoubt } from '@/foundation/api';
import {
  handle,
  handleLatest,
  perform,
  type Handler,
  type Handlers,
  type Operation,
  type Outcome,
} from '@/foundation/request';
import { cardCharge } from '../state/card';
import { iCashDeposit } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';
import { sadadPayment, sadadResend, sadadValidation } from '../state/sadad';
import { tadawulToken } from '../state/tadawul';

/** Balances and history are read again whenever money has come in, or may have. */
const handleTopUp = <Request, Data>(topUp: Operation<Request, Data>): Handler => ({
  types: [topUp.types.request],
  *work(action): SagaIterator {
    const outcome: Outcome<Data> | undefined = yield call(() => perform(topUp, action));
    if (!outcome?.ok && !isInDoubt(outcome?.failure)) return;
    yield put(patientProfile.request());
    yield put(patientPaymentHistory.request());
  },
});

export const walletHandlers: Handlers = [
  handleLatest(patientPaymentHistory),
  handleLatest(doctorPaymentHistory),
  handle(mizaCode),
  handleTopUp(mizaDeposit),
  handleTopUp(iCashDeposit),
  handle(sadadValidation),
  handleTopUp(sadadPayment),
  handle(sadadResend),
  handle(tadawulToken),
  handleTopUp(cardCharge),
];
