import { parseJson } from '../format/parseJson';
import { sessionToken } from '../storage/sessionToken';
import { baseUrl } from './Endpoints';
import { messageOf, NO_ANSWER, statusText, UNREADABLE_ANSWER } from './failure';

const TIMEOUT_MS = 30_000;

export interface Outgoing {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers?: Record<string, string | undefined>;
  body?: BodyInit | null;
  credentials?: RequestCredentials;
  timeoutMs?: number;
}

export const JSON_CONTENT = { 'Content-Type': 'application/json' };

export const isBackend = (url: string) => url.startsWith(`${baseUrl}/api/`);

export async function getAuthorizationHeader(): Promise<string | undefined> {
  try {
    const token = await sessionToken.get();
    return token ? `Bearer ${token}` : undefined;
  } catch (error) {
    console.warn('get token error:', messageOf(error));
    return undefined;
  }
}

/** The one place where a request leaves the app. Any status resolves; no answer throws `NO_ANSWER`. */
export async function send({
  url,
  headers = {},
  timeoutMs = TIMEOUT_MS,
  ...init
}: Outgoing): Promise<Response> {
  const sent = Object.entries(headers).filter(
    (header): header is [string, string] => !!header[1] && (header[0] !== 'Authorization' || isBackend(url)),
  );
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), timeoutMs);
  try {
    const response = await fetch(url, {
      ...init,
      headers: Object.fromEntries(sent),
      signal: patience.signal,
    });
    // Addresses, headers and bodies carry tokens, voucher codes and names: none of them is logged.
    if (!response.ok) console.warn('Request refused:', response.status, response.statusText);
    return response;
  } catch {
    console.warn(NO_ANSWER);
    throw NO_ANSWER;
  } finally {
    clearTimeout(timer);
  }
}

/** Like `send`, but a status outside 2xx throws the refusal. */
export async function sendAccepted(outgoing: Outgoing): Promise<Response> {
  const response = await send(outgoing);
  if (!response.ok) throw await refusalOf(response);
  return response;
}

/** On a weak connection a body can stall after its headers have come. */
export const readText = (response: Response) =>
  new Promise<string>((resolve, reject) => {
    const giveUp = () => reject(NO_ANSWER);
    const timer = setTimeout(giveUp, TIMEOUT_MS);
    response
      .text()
      .then(resolve, giveUp)
      .finally(() => clearTimeout(timer));
  });

/** What a refused request throws: the body's `message`, else the JSON body, else the status text. */
export async function refusalOf(response: Response): Promise<unknown> {
  const body = parseJson(await readText(response).catch(() => ''));
  return typeof body === 'object' ? (messageOf(body) ?? body) : statusText(response);
}

/** The parsed body. One with a member `error` is a refusal, whatever the status says. */
export async function readJson<Answer>(response: Response): Promise<Answer> {
  const text = await readText(response);
  let body;
  try {
    body = JSON.parse(text);
  } catch {
    throw UNREADABLE_ANSWER;
  }
  if (body?.error) throw messageOf(body) ?? body;
  return body;
}
