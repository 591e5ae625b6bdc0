import { doubt, NO_ANSWER, statusText, UNREADABLE_ANSWER, type ErrorRecord } from './failure';
import { responseRecordOf, send, type Outgoing, type ResponseRecord } from './send';

/** Whether the body is a web page or broken JSON. Even status 200 can bring a gateway's notice, or half a body. */
export function isUnreadable({ headers, data }: ResponseRecord) {
  if (typeof data !== 'string' || !data.trim()) return false;
  return /^\s*[<{[]/.test(data) || !!headers['content-type']?.includes('html');
}

/**
 * Sends a write and tells whether it has happened. Every helper that writes uses it.
 * - Done: it resolves. That is 2xx, also with an empty or plain-text body, and a delete of what is gone already.
 * - Refused: it throws an `ErrorRecord`. That is 4xx, or 2xx with a member `error`.
 * - In doubt: it throws an `ErrorRecord` with `inDoubt`. That is all else, such as 504: a gateway gave up,
 *   but the server may have gone on.
 */
export async function sendWrite(outgoing: Outgoing): Promise<ResponseRecord> {
  const response = await send(outgoing)
    .then(responseRecordOf)
    .catch(() => Promise.reject(doubt(NO_ANSWER)));
  if (outgoing.method === 'DELETE' && response.status === 404 && !isUnreadable(response)) return response;
  const kind = Math.floor(response.status / 100);
  if (kind !== 2 && kind !== 4) throw doubt(statusText(response), response);
  if (kind === 4 || (response.data as { error?: unknown } | null)?.error)
    throw { message: statusText(response), response } satisfies ErrorRecord;
  if (isUnreadable(response)) throw doubt(UNREADABLE_ANSWER, response);
  return response;
}

const isResponse = (answer: unknown): answer is ResponseRecord =>
  typeof answer === 'object' && answer !== null && 'statusText' in answer;

/**
 * For a write that can be read back. The answers `{}`, `null` and `false` leave it in doubt, since a server that
 * did nothing can give them, and one that did the work can give the first two. An empty body or a text means yes.
 */
export async function answered<Answer>(sent: Promise<Answer>): Promise<Answer> {
  const answer = await sent;
  const body = isResponse(answer) ? answer.data : answer;
  if (['{}', 'null', 'false'].includes(typeof body === 'string' ? body : JSON.stringify(body)))
    throw doubt(UNREADABLE_ANSWER);
  return answer;
}

/** Gives a write's answer as a record. Without `member`, which the next step needs, the write is in doubt. */
export function answerWith<Answer>(member: keyof Answer, body: unknown): Answer {
  const value = (body as Answer | null | undefined)?.[member];
  if (value == null || value === '') throw doubt(UNREADABLE_ANSWER);
  return body as Answer;
}
