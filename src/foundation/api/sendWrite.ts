import { doubt, NO_ANSWER, statusText, UNREADABLE_ANSWER, type ErrorRecord } from './failure';
import { responseRecordOf, send, type Outgoing, type ResponseRecord } from './send';

/** A gateway's notice can come with 200, and so can half of a JSON body. */
export function isUnreadable({ headers, data }: ResponseRecord) {
  if (typeof data !== 'string' || !data.trim()) return false;
  return /^\s*[<{[]/.test(data) || !!headers['content-type']?.includes('html');
}

/**
 * The one answer to "did this write happen?", behind every helper that writes.
 * Done resolves: 2xx, also with an empty or plain-text body, and a delete of what is gone already.
 * Refused throws an `ErrorRecord`: 4xx, or 2xx with a member `error`.
 * All else throws one that `isInDoubt`: a gateway may have given up on a server that went on.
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
 * For a write that is read back where it is in doubt. A server that did nothing can answer `{}`, `null` or `false`, and
 * so can one that means yes by the first two: none of them says it. An empty body does, as a text does.
 */
export async function answered<Answer>(sent: Promise<Answer>): Promise<Answer> {
  const answer = await sent;
  const body = isResponse(answer) ? answer.data : answer;
  if (['{}', 'null', 'false'].includes(typeof body === 'string' ? body : JSON.stringify(body)))
    throw { ...doubt(UNREADABLE_ANSWER), isWordless: true } satisfies ErrorRecord;
  return answer;
}

/** The body of a write, as the record that it should be. Without the member that the next step needs it is in doubt. */
export function answerWith<Answer>(member: keyof Answer, body: unknown): Answer {
  const value = (body as Answer | null | undefined)?.[member];
  if (value == null || value === '') throw doubt(UNREADABLE_ANSWER);
  return body as Answer;
}
