/*
 * Lists how each of the wallet's requests is handled: the two histories by `handleLatest`, the
 * rest by `handle`.
 */
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { cardCharge } from '../state/card';
import { iCashDeposit } from '../state/iCash';
import { mizaCode, mizaDeposit } from '../state/miza';
import { doctorPaymentHistory, patientPaymentHistory } from '../state/paymentHistory';
import { sadadPayment, sadadResend, sadadValidation } from '../state/sadad';
import { tadawulToken } from '../state/tadawul';

/** The balances are a part of the profile. */
const changes = [patientProfile, patientPaymentHistory];

/**
 * The four operations that can bring in money pass `changes`, which names the profile and the
 * patient's history as affected by them. Asking for a code or a token passes none.
 */
export const walletHandlers: Handlers = [
  handleLatest(patientPaymentHistory),
  handleLatest(doctorPaymentHistory),
  handle(mizaCode),
  handle(mizaDeposit, { changes }),
  handle(iCashDeposit, { changes }),
  handle(sadadValidation),
  handle(sadadPayment, { changes }),
  handle(sadadResend),
  handle(tadawulToken),
  handle(cardCharge, { changes }),
];
