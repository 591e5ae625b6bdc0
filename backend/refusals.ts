import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { LangKey, ServerErrorStatus } from '@/records';

export type InBothLanguages = Record<LangKey, string>;

const HTTP_STATUS = {
  invalid: 400,
  unauthorized: 401,
  no_credit: 402,
  forbidden: 403,
  not_found: 404,
  taken: 409,
  wrong_status: 409,
  too_late: 409,
  chat_closed: 409,
  server_error: 500,
} as const;

/** Thrown by an endpoint before it has changed anything. `createApp` turns it into the answer. */
export class Refusal extends Error {
  readonly httpStatus: ContentfulStatusCode;

  constructor(
    readonly code: keyof typeof HTTP_STATUS,
    readonly sentence: InBothLanguages,
    readonly status?: ServerErrorStatus,
  ) {
    super(sentence.en);
    this.httpStatus = HTTP_STATUS[code];
  }
}

export const invalid = (en = 'A value is missing or not valid.', ar = 'إحدى القيم ناقصة أو غير صالحة.') =>
  new Refusal('invalid', { en, ar });

/** Also the answer for somebody else's record, so that nobody learns that it exists. */
export const notFound = () =>
  new Refusal('not_found', { en: 'Nothing was found.', ar: 'لم يُعثر على المطلوب.' });

export const foreignPage = () =>
  new Refusal('forbidden', {
    en: 'Only pages of this machine may call.',
    ar: 'لا يُسمح بالاتصال إلا من صفحات هذا الجهاز.',
  });

export function found<Item>(item: Item | null | undefined): Item {
  if (item == null) throw notFound();
  return item;
}
