/** The client for callers that must read a status or the server's own result code. It throws an `ErrorRecord`. */
import { getQueryParams } from './address';
import { NO_ANSWER, statusText, UNREADABLE_ANSWER, type ErrorRecord } from './failure';
import { getAuthorizationHeader, JSON_CONTENT, responseRecordOf, send, type ResponseRecord } from './send';
import { isUnreadable, sendWrite } from './sendWrite';

const write = async (
  method: 'POST' | 'PUT',
  url: string,
  body?: string | object,
  content: Record<string, string> = JSON_CONTENT,
) =>
  sendWrite({
    method,
    url,
    body: typeof body === 'object' ? JSON.stringify(body) : body,
    headers: { ...content, Authorization: await getAuthorizationHeader() },
  });

export async function getRequestData<Data>(url: string) {
  const response = await send({
    method: 'GET',
    url,
    headers: { Authorization: await getAuthorizationHeader() },
  })
    .then(responseRecordOf)
    .catch(() => Promise.reject({ message: NO_ANSWER } satisfies ErrorRecord));
  if (response.status >= 300 || (response.data as { error?: unknown } | null)?.error)
    throw { message: statusText(response), response } satisfies ErrorRecord;
  if (isUnreadable(response)) throw { message: UNREADABLE_ANSWER, response } satisfies ErrorRecord;
  return response as ResponseRecord<Data>;
}

export const postRequest = (url: string, body?: string | object) => write('POST', url, body);
/** Sends the fields as a web form does. Every value goes out as text, and empty ones stay out. */
export const postForm = (url: string, fields: Parameters<typeof getQueryParams>[0]) =>
  write('POST', url, getQueryParams(fields), { 'Content-Type': 'application/x-www-form-urlencoded' });
export const putRequestData = (url: string, body?: string | object) => write('PUT', url, body);
export const postRequestData = async (url: string, body?: string | object) =>
  (await postRequest(url, body)).data;
