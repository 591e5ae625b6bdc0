import { statusOf, type ErrorRecord } from '@/foundation/api';
import type { TranslationKey } from '@/foundation/i18n';
import type { ErrorBody, ServerErrorStatus } from '@/records';

const REFUSALS: Partial<Record<ServerErrorStatus, TranslationKey>> = {
  40500: 'promoCode:expired',
  40501: 'promoCode:notValid',
  40502: 'promoCode:alreadyUsed',
};

/** Too many tries, a slow connection, or a server that is down for a moment: none says anything about the code. */
const NOT_ABOUT_CODE = [408, 429, 502, 503, 504];

/**
 * Whether the server has turned the code down. An answer that the app cannot read counts too: with such a code,
 * every Pay Now would fail again.
 */
export function isCodeRefused(failure: unknown) {
  const status = statusOf(failure);
  return status !== undefined && !NOT_ABOUT_CODE.includes(status);
}

/** Why the server refused a promotion code; undefined if the failure has another cause. */
export function promoRefusal(failure: unknown): TranslationKey | undefined {
  const response = (failure as ErrorRecord | null)?.response;
  const status = (response?.data as Partial<ErrorBody> | undefined)?.status;
  return response?.status === 400 && status ? REFUSALS[status] : undefined;
}
