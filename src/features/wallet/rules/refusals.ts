/*
 * Turns a failed request into a sentence for the user, either from a table of card declines or
 * from the server's own error.
 */
import type { ErrorRecord } from '@/foundation/api';
import { displayServerError } from '@/foundation/api/displayServerError';
import { t, type TranslationKey } from '@/foundation/i18n';
import type { ErrorBody } from '@/records';

const CARD_DECLINES: Partial<Record<number, TranslationKey>> = {
  8000: 'Wallet:transactionDenied',
  8001: 'Wallet:stripeInSufficient',
  8002: 'Wallet:stripeLost',
  8003: 'Wallet:stripeStolen',
  8004: 'Wallet:stripeExpired',
  8005: 'Wallet:stripeIncorrect',
  8006: 'Wallet:processError',
  8007: 'Wallet:incorrectCard',
};

/**
 * A failure can be anything, so each step down to the body may find nothing and then gives
 * undefined.
 */
const bodyOf = (failure: unknown) =>
  (failure as ErrorRecord | null)?.response?.data as Partial<ErrorBody> | null | undefined;

/** Why the card was declined; undefined for any other failure. */
export function cardDeclineText(failure: unknown) {
  // With no body this looks up NaN and finds no key, while a status sent as the text '8004' still
  // finds its entry.
  const key = CARD_DECLINES[Number(bodyOf(failure)?.status)];
  return key && t(key);
}

/** Why Miza or Sadad said no. */
export const providerErrorText = (failure: unknown) => displayServerError(failure) ?? t('Generic:error');
