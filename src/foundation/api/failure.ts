import { t, type TranslationKey } from '../i18n';
import type { ResponseRecord } from './send';

/** Thrown when the connection failed or timed out. */
export const NO_ANSWER = 'Network request failed';
/** Thrown when an answer that should be JSON is not. The parser's own message would quote the body. */
export const UNREADABLE_ANSWER = 'JSON Parse error';

/** A failure with the server's answer inside; `response` is missing when none came. */
export interface ErrorRecord {
  message: string;
  response?: ResponseRecord;
  /** The write may have happened all the same. */
  inDoubt?: true;
  /** We wanted to look on the server whether the write had happened, and could not. */
  unchecked?: true;
}

export const doubt = (message: string, response?: ResponseRecord): ErrorRecord => ({
  message,
  response,
  inDoubt: true,
});

/** True for a write that may have happened all the same, false if the server has refused it. */
export const isInDoubt = (failure: unknown) => (failure as ErrorRecord | null)?.inDoubt === true;

/** The HTTP status, from the helpers that throw an `ErrorRecord`. */
export const statusOf = (failure: unknown) => (failure as ErrorRecord | null)?.response?.status;

export const statusText = (answer: { status: number; statusText: string }) =>
  `Error ${answer.status}: ${answer.statusText}`;

export function messageOf(value: unknown): string | undefined {
  const message = typeof value === 'string' ? value : (value as { message?: unknown } | null)?.message;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

export const isNoAnswer = (failure: unknown) => messageOf(failure) === NO_ANSWER;

/**
 * Matches what is no sentence for a user: a status line, JSON, a web page, or the key of a text that only the
 * server has, such as "error.http.400".
 */
const NO_SENTENCE = /^(Error \d{3}:|\s*[[{<]|[\w-]+(\.[\w-]+)+$)/;

/** The server's own sentence, if it has refused the request with one. */
export function refusalText(failure: unknown): string | undefined {
  if (isNoAnswer(failure) || isInDoubt(failure)) return undefined;
  const { response } = (failure ?? {}) as { response?: { data?: unknown } };
  const said = response ? { message: (response.data as { message?: unknown } | null)?.message } : failure;
  const message = said instanceof Error ? undefined : messageOf(said);
  return !message || message === UNREADABLE_ANSWER || NO_SENTENCE.test(message) ? undefined : message;
}

/** A sentence for the user about any failure. */
export function failureText(failure: unknown, general: TranslationKey = 'Generic:error'): string {
  if ((failure as ErrorRecord | null)?.unchecked) return t('Generic:outcomeUnknown');
  if (isNoAnswer(failure)) return t('Generic:noInternetMsg');
  return refusalText(failure) ?? t(general);
}

/** Thrown by the app itself, instead of sending. `isOurs` tells its sentence from the server's. */
export const objection = (message: string) => ({ message, isOurs: true });

export const isObjection = (failure: unknown) =>
  !!(failure as Partial<ReturnType<typeof objection>> | null)?.isOurs;

/** Like `failureText`, for requests that the server refuses in the words of its database: none of them is shown. */
export function ownFailureText(failure: unknown, general: TranslationKey = 'Generic:error'): string {
  const isSentence = isObjection(failure) || isInDoubt(failure) || isNoAnswer(failure);
  return isSentence ? failureText(failure, general) : t(general);
}
