/**
 * The REST client. Each helper takes the whole address and a body that is already text, and throws
 * the server's message, else its JSON body, else a status text, or `NO_ANSWER` (see `failure.ts`).
 */
import { parseJson } from '../format/parseJson';
import { Translator } from '../i18n';
import { notSignedIn } from '../request/notSignedIn';
import { statusText } from './failure';
import {
  getAuthorizationHeader,
  isBackend,
  JSON_CONTENT,
  readJson,
  readText,
  send,
  sendAccepted,
  type Outgoing,
} from './send';

export { getAuthorizationHeader };

/** With the raw flag a write resolves with the response itself, and its body stays unread. */
type RawOr<Answer, Raw> = Raw extends true ? Response : Answer;

const rawOrJson = async <Answer, Raw>(response: Response, raw?: Raw) =>
  (raw ? response : await readJson(response)) as RawOr<Answer, Raw>;

async function read<Answer>(outgoing: Omit<Outgoing, 'method'>): Promise<Answer> {
  const response = await sendAccepted({ method: 'GET', ...outgoing });
  const isJson = response.headers.get('Content-Type')?.includes('application/json');
  return isJson ? readJson<Answer>(response) : (readText(response) as Promise<Answer>);
}

/** Public services get neither token nor cookies nor the language. */
const readAs = <Answer>(url: string, Authorization?: string) =>
  read<Answer>(
    isBackend(url)
      ? {
          url,
          headers: { ...JSON_CONTENT, Authorization, langKey: Translator.locale },
          credentials: 'include',
        }
      : { url, credentials: 'omit' },
  );

const write = async (method: Outgoing['method'], url: string, body?: string, content = JSON_CONTENT) =>
  sendAccepted({ method, url, body, headers: { ...content, Authorization: await getAuthorizationHeader() } });

const guestPost = (url: string, body?: string): Outgoing => ({
  method: 'POST',
  url,
  body,
  headers: { ...JSON_CONTENT, Accept: '*/*' },
});

/** Without a session nothing is sent, and the operation ends quietly. */
export async function getRequestData<Answer>(url: string): Promise<Answer | typeof notSignedIn> {
  const authorization = await getAuthorizationHeader();
  return authorization ? readAs<Answer>(url, authorization) : notSignedIn;
}

export const getRequestDataWithoutAuth = async <Answer>(url: string) =>
  readAs<Answer>(url, await getAuthorizationHeader());

export const getRequestDataStrapi = <Answer>(url: string) =>
  read<Answer>({ url, headers: JSON_CONTENT, credentials: 'omit' });

export const postRequestData = async <Answer, Raw extends boolean = false>(
  url: string,
  body?: string,
  raw?: Raw,
) => rawOrJson<Answer, Raw>(await write('POST', url, body), raw);

export const putRequestData = async <Answer>(url: string, body?: string) =>
  readJson<Answer>(await write('PUT', url, body));

/** Also takes a record, which goes out as JSON without its `token`. */
export async function putRequestData1<Answer, Raw extends boolean = false>(
  url: string,
  body?: string | object,
  asText = false,
  raw?: Raw,
) {
  const text = typeof body === 'object' ? JSON.stringify({ ...body, token: undefined }) : body;
  const content = asText ? { 'Content-Type': 'application/text' } : JSON_CONTENT;
  return rawOrJson<Answer, Raw>(await write('PUT', url, text, content), raw);
}

export const putRequestDataText = async (url: string, body?: string) =>
  readText(await write('PUT', url, body));

export const putRequestDataWithoutResponse = (url: string, body?: string) =>
  write('PUT', url, body).then(() => true as const);

export const deleteRequest = (url: string) => write('DELETE', url);

export const postRequestDataWithoutToken = async <Answer, Raw extends boolean = false>(
  url: string,
  body?: string,
  raw?: Raw,
) => rawOrJson<Answer, Raw>(await sendAccepted(guestPost(url, body)), raw);

/** With `withErrorBody` a refusal throws the server's whole JSON body instead of its message. */
export async function postRequestDataWithoutTokenFP<Answer, Raw extends boolean = false>(
  url: string,
  body?: string,
  raw?: Raw,
  withErrorBody = false,
) {
  if (!withErrorBody) return postRequestDataWithoutToken<Answer, Raw>(url, body, raw);
  const response = await send(guestPost(url, body));
  if (!response.ok) throw parseJson(await readText(response)) ?? statusText(response);
  return rawOrJson<Answer, Raw>(response, raw);
}
