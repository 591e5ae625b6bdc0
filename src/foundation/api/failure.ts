import { t, type TranslationKey } from '../i18n';

/** Thrown when the connection failed or timed out. A write may have happened all the same. */
export const NO_ANSWER = 'Network request failed';
/** Thrown when an answer that should be JSON is not. The parser's own message would quote the body. */
export const UNREADABLE_ANSWER = 'JSON Parse error';

export const statusText = (answer: { status: number; statusText: string }) =>
  `Error ${answer.status}: ${answer.statusText}`;

export function messageOf(value: unknown): string | undefined {
  const message = typeof value === 'string' ? value : (value as { message?: unknown } | null)?.message;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

export const isNoAnswer = (failure: unknown) => messageOf(failure) === NO_ANSWER;

/** A sentence for the user: the server's own where it gave one, never a status line, a stack or JSON. */
export function failureText(failure: unknown, general: TranslationKey = 'Generic:error'): string {
  if (isNoAnswer(failure)) return t('Generic:noInternetMsg');
  const { response } = (failure ?? {}) as { response?: { data?: unknown } };
  const said = response ? { message: (response.data as { message?: unknown } | null)?.message } : failure;
  const message = said instanceof Error ? undefined : messageOf(said);
  return !message || message === UNREADABLE_ANSWER || /^(Error \d{3}:|\s*[[{<])/.test(message)
    ? t(general)
    : message;
}
