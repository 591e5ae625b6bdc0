/**
 * The REST client. Each helper takes the whole address and a body that is already text. A refusal throws the
 * server's message, else its JSON body, else a status text. If nobody knows whether a write has happened, it
 * throws what `sendWrite` throws. What a write resolves with is `unknown`: `answerWith` makes a record of it.
 */
import { Translator } from '../i18n';
import { notSignedIn } from '../request/notSignedIn';
import type { ErrorRecord } from './failure';
import { getAuthorizationHeader, isBackend, JSON_CONTENT, type Outgoing, type ResponseRecord } from './send';
import { refusalIn, sendRead } from './sendRead';
import { sendWrite } from './sendWrite';

export { getAuthorizationHeader };

/** Public services get neither token nor cookies nor the language. */
const readAs = <Answer>(url: string, Authorization?: string) =>
  sendRead<Answer>(
    isBackend(url)
      ? {
          url,
          headers: { ...JSON_CONTENT, Authorization, langKey: Translator.locale },
          credentials: 'include',
        }
      : { url, credentials: 'omit' },
  );

const sendRefusingWith = (thrown: (refusal: ResponseRecord) => unknown, outgoing: Outgoing) =>
  sendWrite(outgoing).catch((failure: ErrorRecord) =>
    Promise.reject(failure.response && !failure.inDoubt ? thrown(failure.response) : failure),
  );

export async function write(
  method: Outgoing['method'],
  url: string,
  body?: string,
  content: Outgoing['headers'] = JSON_CONTENT,
) {
  const headers = { ...content, Authorization: await getAuthorizationHeader() };
  return sendRefusingWith(refusalIn, { method, url, body, headers });
}

/** With the raw flag a write resolves with the whole response. */
const rawOrBody = (response: ResponseRecord, raw?: boolean) => (raw ? response : response.data);

/** If nobody is signed in, nothing is sent, and the operation ends without an error. */
export async function getRequestData<Answer>(url: string): Promise<Answer | typeof notSignedIn> {
  const authorization = await getAuthorizationHeader();
  return authorization ? readAs<Answer>(url, authorization) : notSignedIn;
}

export const getRequestDataWithoutAuth = async <Answer>(url: string) =>
  readAs<Answer>(url, await getAuthorizationHeader());

export const getRequestDataStrapi = <Answer>(url: string) =>
  sendRead<Answer>({ url, headers: JSON_CONTENT, credentials: 'omit' });

export const postRequestData = async (url: string, body?: string, raw?: boolean) =>
  rawOrBody(await write('POST', url, body), raw);

export const putRequestData = async (url: string, body?: string) => (await write('PUT', url, body)).data;

/** For the requests to our server before and after an upload. */
export const putAcceptingJson = async (url: string, body?: string) =>
  (await write('PUT', url, body, { ...JSON_CONTENT, Accept: 'application/json' })).data;

/** The body may also be a record, which goes out as JSON without its `token`. */
export async function putRequestData1(url: string, body?: string | object, asText = false, raw?: boolean) {
  const text = typeof body === 'object' ? JSON.stringify({ ...body, token: undefined }) : body;
  const content = asText ? { 'Content-Type': 'application/text' } : JSON_CONTENT;
  return rawOrBody(await write('PUT', url, text, content), raw);
}

export async function putRequestDataText(url: string, body?: string) {
  const answer = await putRequestData(url, body);
  return typeof answer === 'string' ? answer : JSON.stringify(answer);
}

export const putRequestDataWithoutResponse = (url: string, body?: string) =>
  write('PUT', url, body).then(() => true as const);

export const deleteRequest = (url: string) => write('DELETE', url);

/** With `withErrorBody` a refusal throws the server's whole JSON body instead of its message. */
export async function postRequestDataWithoutTokenFP(
  url: string,
  body?: string,
  raw?: boolean,
  withErrorBody = false,
) {
  const thrown = (refusal: ResponseRecord) =>
    (withErrorBody && typeof refusal.data === 'object' && refusal.data) || refusalIn(refusal);
  const headers = { ...JSON_CONTENT, Accept: '*/*' };
  return rawOrBody(await sendRefusingWith(thrown, { method: 'POST', url, body, headers }), raw);
}

export const postRequestDataWithoutToken = (url: string, body?: string, raw?: boolean) =>
  postRequestDataWithoutTokenFP(url, body, raw);
