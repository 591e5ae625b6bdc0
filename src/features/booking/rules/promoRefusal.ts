import { statusOf, type ErrorRecord } from '@/foundation/api';
import type { TranslationKey } from '@/foundation/i18n';
import type { ErrorBody, ServerErrorStatus } from '@/records';

const REFUSALS: Partial<Record<ServerErrorStatus, TranslationKey>> = {
  40500: 'promoCode:expired',
  40501: 'promoCode:notValid',
  40502: 'promoCode:alreadyUsed',
};

/**
 * Whether the server has turned the code down. An answer that the app cannot read counts too: with such a code,
 * every Pay Now would fail again.
 */
export const isCodeRefused = (failure: unknown) => statusOf(failure) !== undefined;

/** Why the server refused a promotion code; undefined if the failure has another cause. */
export function promoRefusal(failure: unknown): TranslationKey | undefined {
  const response = (failure as ErrorRecord | null)?.response;
  const status = (response?.data as Partial<ErrorBody> | undefined)?.status;
  return response?.status === 400 && status ? REFUSALS[status] : undefined;
}
