/*
 * Works out how a bill is covered by the wallet's two balances and a promotion code, and returns
 * the plan with a function that carries it out. The caller runs collect once, since a second run
 * would post the same entries again.
 */
import type { AppointmentId, AppointmentPayingMethod } from '@/records';
import { invalid } from '../refusals';
import { noteGift } from './notifications';
import type { Patient, Price, State } from './State';
import { usableCode } from './usableCode';
import { codeCredit, planPayment, post } from './wallet';

interface Bill {
  price: Price;
  method: AppointmentPayingMethod;
  promoCode: string | null;
}

/** Refuses a patient who cannot pay or book, and changes nothing. `collect` then takes the fee and uses up the code. */
export function planCheckout(state: State, patient: Patient, { price, method, promoCode }: Bill) {
  const { account } = patient;
  if (!account.phoneNumber) {
    throw invalid('Please add your phone number before you book.', 'الرجاء إضافة رقم هاتفك قبل الحجز.');
  }
  const code = promoCode === null ? null : usableCode(state, account, promoCode);
  // The code's credit counts towards this same bill: a promotional balance of 300 and a code worth
  // 500 are planned as 800.
  const promoBalance = account.promoBalance + (code?.credit ?? 0);
  const payment = planPayment({ balance: account.balance, promoBalance }, method, price);
  return {
    promoPaid: payment.some(({ promo }) => promo),
    collect(appointmentId: AppointmentId) {
      code?.usedBy.push(account.id);
      // The credit is posted ahead of the payment, which may already spend it.
      post(account, code ? [codeCredit(code.credit), ...payment] : payment, appointmentId);
      if (code) noteGift(state, patient);
    },
  };
}
