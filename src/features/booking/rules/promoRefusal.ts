import { statusOf, type ErrorRecord } from '@/foundation/api';
import type { TranslationKey } from '@/foundation/i18n';
import type { ErrorBody, ServerErrorStatus } from '@/records';

const REFUSALS: Partial<Record<ServerErrorStatus, TranslationKey>> = {
  40500: 'promoCode:expired',
  40501: 'promoCode:notValid',
  40502: 'promoCode:alreadyUsed',
};

/** The server has answered, be it in words that the app does not know. Another try would end alike, and nobody could pay. */
export const isCodeRefused = (failure: unknown) => statusOf(failure) !== undefined;

/** Why the server turned a promotion code down; nothing when the failure has another cause. */
export function promoRefusal(failure: unknown): TranslationKey | undefined {
  const response = (failure as ErrorRecord | null)?.response;
  const status = (response?.data as Partial<ErrorBody> | undefined)?.status;
  return response?.status === 400 && status ? REFUSALS[status] : undefined;
}
