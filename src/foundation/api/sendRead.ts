import { messageOf, statusText, UNREADABLE_ANSWER } from './failure';
import { responseRecordOf, send, type Outgoing, type ResponseRecord } from './send';

/** A refusal in short: the body's `message`, else the JSON body, else the status text. */
export const refusalIn = ({ data, ...response }: ResponseRecord) =>
  data && typeof data === 'object' ? (messageOf(data) ?? data) : statusText(response);

/** The body of a GET, parsed or as its text. One with a member `error` is a refusal, whatever the status says. */
export async function sendRead<Answer>(outgoing: Omit<Outgoing, 'method'>): Promise<Answer> {
  const response = await responseRecordOf(await send({ method: 'GET', ...outgoing }));
  const { status, data } = response;
  // The words of a broken server are no sentence for a user.
  if (status >= 500) throw statusText(response);
  if (status >= 300 || (data as { error?: unknown } | null)?.error) throw refusalIn(response);
  if (typeof data === 'string' && /^\s*[<{[]/.test(data)) throw UNREADABLE_ANSWER;
  return data as Answer;
}
