/*
 * Runs each check of the typed fields over texts that must pass and texts that must give one
 * certain message, with the current time as the clock.
 */
import { t, type TranslationKey } from '@/foundation/i18n';
import {
  amountError,
  birthYearError,
  cardAmountError,
  emailError,
  iCashVoucherError,
  sadadCodeError,
} from './fieldErrors';

/**
 * Counted back from the current year, so that the age limits are tested in whatever year this
 * runs.
 */
const bornAgo = (...ages: number[]) => ages.map((age) => String(new Date().getFullYear() - age));

/**
 * Each row holds a check, the message it must give and the texts that must give it; 'passes'
 * stands for an empty string. '10,5' is read as 10.5, but '1,000' turns into 1.000, whose three
 * decimals are refused.
 */
const cases: [(text: string, now: number) => string, TranslationKey | 'passes', string[]][] = [
  [amountError, 'passes', ['1', '+5', '٥٠', '50 ']],
  [amountError, 'OnboardingWizard:required', ['', ' ']],
  [amountError, 'Wallet:enterPositiveInt', ['0', '05', '1.5', '-3', '1e3', '9'.repeat(22)]],
  [cardAmountError, 'passes', ['10', '10.5', '10,5', '١٠٫٢٥', '١٠،٥']],
  [cardAmountError, 'Wallet:stripeLessAmount', ['9.99', '0']],
  [cardAmountError, 'Wallet:enterAmount', ['', '1e2', '0x20', 'Infinity', '1,000', '10.005']],
  [birthYearError, 'passes', bornAgo(18, 60)],
  [birthYearError, 'Wallet:invalidBirthYear', [...bornAgo(17, 61), '90', `${bornAgo(30)}.5`, 'year']],
  [iCashVoucherError, 'passes', ['50000000000001', '5000 0000 0000 01', '٥٠٠٠-٠٠٠٠-٠٠٠٠-٠١ ']],
  [iCashVoucherError, 'Wallet:14digitCode', ['5000 0000 0000 0']],
  [sadadCodeError, 'Wallet:sixDigits', ['12345', '1234567']],
  [emailError, 'OnboardingWizard:invalidEmail', ['amal@example']],
];

test.each(cases)('%p gives "%s" for each of the texts %j', (errorOf, message, texts) => {
  expect(texts.map((text) => errorOf(text, Date.now()))).toEqual(
    texts.map(() => (message === 'passes' ? '' : t(message))),
  );
});
