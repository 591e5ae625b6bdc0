/** The client for callers that must read a status or the server's own result code. */
import { parseJson } from '../format/parseJson';
import { NO_ANSWER, statusText } from './failure';
import { getAuthorizationHeader, JSON_CONTENT, readText, send, type Outgoing } from './send';

export interface ResponseRecord<Data = unknown> {
  status: number;
  statusText: string;
  headers: Record<string, string>;
  data: Data;
}

/** What every helper throws; `response` is missing when no answer came. */
export interface ErrorRecord {
  message: string;
  response?: ResponseRecord;
}

async function exchange(
  method: Outgoing['method'],
  url: string,
  body?: string | object,
): Promise<ResponseRecord> {
  const response = await send({
    method,
    url,
    body: typeof body === 'object' ? JSON.stringify(body) : body,
    headers: { ...(method !== 'GET' && JSON_CONTENT), Authorization: await getAuthorizationHeader() },
  });
  const text = await readText(response);
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => (headers[name] = value));
  return { status: response.status, statusText: response.statusText, headers, data: parseJson(text) ?? text };
}

async function request<Data>(...outgoing: Parameters<typeof exchange>) {
  const response = await exchange(...outgoing).catch(() =>
    Promise.reject({ message: NO_ANSWER } satisfies ErrorRecord),
  );
  if (response.status >= 300) throw { message: statusText(response), response } satisfies ErrorRecord;
  return response as ResponseRecord<Data>;
}

export const getRequestData = <Data>(url: string) => request<Data>('GET', url);
export const postRequest = <Data>(url: string, body?: string | object) => request<Data>('POST', url, body);
export const putRequestData = <Data>(url: string, body?: string | object) => request<Data>('PUT', url, body);
export const postRequestData = async <Data>(url: string, body?: string | object) =>
  (await postRequest<Data>(url, body)).data;
