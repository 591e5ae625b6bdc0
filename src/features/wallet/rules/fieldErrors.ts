/*
 * Checks what is typed into the top-up forms and turns it into the values that are sent. A check
 * returns the sentence to show, or an empty string when the text passes. The number and code
 * checks use the same conversions as the requests, so what was checked is also what is sent.
 */
import { Regex } from '@/foundation/config/Regex';
import { latinDigits } from '@/foundation/format/latinDigits';
import { requiredText } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';

const SADAD_AGES = { from: 18, to: 60 };
const LEAST_BY_CARD = 10;

/** A typed voucher or code as it is sent. Vouchers are printed in groups of digits, and people copy the gaps. */
export const typedCode = (text: string) => latinDigits(text).replace(/[\s-]/g, '');

/** Accepts every decimal mark that a keypad may have. */
const decimalText = (text: string) => latinDigits(text).replace(/[٫,،]/, '.').trim();
export const typedNumber = (text: string) => Number(decimalText(text));

export function amountError(text: string) {
  const amount = typedNumber(text);
  // Past the safe integers `Number` may round, so 22 nines are refused although they are all
  // digits.
  const isWhole = Regex.positiveIntegerRegex.test(decimalText(text)) && Number.isSafeInteger(amount);
  return requiredText(text) || (isWhole && amount >= 1 ? '' : t('Wallet:enterPositiveInt'));
}

export function cardAmountError(text: string) {
  // The pattern has to come before the number, because `Number` would also take '1e2' as 100 and
  // an empty text as 0.
  if (!/^\d{1,12}(\.\d{1,2})?$/.test(decimalText(text))) return t('Wallet:enterAmount');
  return typedNumber(text) < LEAST_BY_CARD ? t('Wallet:stripeLessAmount') : '';
}

export const iCashVoucherError = (text: string) =>
  requiredText(text) || (typedCode(text).length === 14 ? '' : t('Wallet:14digitCode'));

export const sadadCodeError = (text: string) =>
  requiredText(text) || (typedCode(text).length === 6 ? '' : t('Wallet:sixDigits'));

export function birthYearError(text: string, now: number) {
  // Counts calendar years and ignores the birthday: in 2025, 2007 gives 18 and passes, while 1964
  // gives 61 and is refused.
  const age = new Date(now).getFullYear() - Number(typedCode(text));
  const isAccepted = /^\d{4}$/.test(typedCode(text)) && age >= SADAD_AGES.from && age <= SADAD_AGES.to;
  return requiredText(text) || (isAccepted ? '' : t('Wallet:invalidBirthYear'));
}

export const emailError = (text: string) =>
  requiredText(text) || (Regex.EMAIL.test(text.trim()) ? '' : t('OnboardingWizard:invalidEmail'));
