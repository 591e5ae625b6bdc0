import { correctClock, now } from '../clock';
import { parseJson } from '../format/parseJson';
import { sessionToken } from '../storage/sessionToken';
import { baseUrl } from './Endpoints';
import { messageOf, NO_ANSWER } from './failure';
import { tokenRefusals } from './tokenRefusals';
import { withoutEmptyEntries } from './withoutEmptyEntries';

const TIMEOUT_MS = 30_000;

export interface Outgoing {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers?: Record<string, string | undefined>;
  body?: BodyInit | null;
  credentials?: RequestCredentials;
  timeoutMs?: number;
}

export interface ResponseRecord<Data = unknown> {
  status: number;
  statusText: string;
  /** Their names are in lower case. */
  headers: Record<string, string>;
  /** The body: parsed when it is JSON, else its text. */
  data: Data;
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

/** Whether an answer's `Date` header tells the present time. From a cache, the header is as old as the answer. */
const isOfNow = (method: Outgoing['method'], { headers }: Response) =>
  method !== 'GET' ||
  !(
    headers.get('last-modified') ||
    headers.get('age') ||
    /max-age=[1-9]/.test(headers.get('cache-control') ?? '')
  );

/** Every API client sends its requests by this function. Any status resolves; no answer throws `NO_ANSWER`. */
export async function send({
  url,
  headers = {},
  timeoutMs = TIMEOUT_MS,
  ...init
}: Outgoing): Promise<Response> {
  const sent = Object.entries(headers).filter(
    (header): header is [string, string] => !!header[1] && (header[0] !== 'Authorization' || isBackend(url)),
  );
  const sentAt = now();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), timeoutMs);
  try {
    const response = await fetch(url, {
      ...init,
      headers: Object.fromEntries(sent),
      signal: patience.signal,
    });
    if (isBackend(url) && isOfNow(init.method, response))
      correctClock(response.headers.get('date'), now() - sentAt);
    if (response.status === 401 && isBackend(url) && headers.Authorization) tokenRefusals.tell();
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

/** Gives up on a body after a while: on a weak connection it can stall after the headers have come. */
export const bodyInTime = <Body>(read: Promise<Body>, timeoutMs = TIMEOUT_MS) =>
  new Promise<Body>((resolve, reject) => {
    const giveUp = () => reject(NO_ANSWER);
    const timer = setTimeout(giveUp, timeoutMs);
    read.then(resolve, giveUp).finally(() => clearTimeout(timer));
  });

/** The whole answer. A status outside 2xx says enough, even when its body never comes. */
export async function responseRecordOf(response: Response): Promise<ResponseRecord> {
  const text = await bodyInTime(response.text()).catch((failure) =>
    response.ok ? Promise.reject(failure) : '',
  );
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => (headers[name.toLowerCase()] = value));
  const { status, statusText } = response;
  const data = text.trim() === 'null' ? null : withoutEmptyEntries(parseJson(text) ?? text);
  return { status, statusText, headers, data };
}
