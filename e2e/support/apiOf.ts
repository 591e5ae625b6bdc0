/*
 * Talks to a running back end directly over HTTP, without going through a phone's page. Each
 * request made for an account first signs in through `tokenOf` and carries the token from that
 * answer, so no session is kept between calls and one `Api` can serve several accounts in turn.
 */
import assert from 'node:assert/strict';
import type { LoginResponse } from '@/records';
import { WHOLE_ANSWERS } from '../../backend/http/meagre';
import type { Backend } from '../../backend/startBackend';

export interface Account {
  phone: string;
  password: string;
}

/** Sends a request straight to the back end, as another device would. Without an account it is a guest's. */
export type Api = <Answer>(
  account: Account | undefined,
  method: string,
  path: string,
  body?: unknown,
) => Promise<Answer>;

export async function tokenOf(backend: Backend, { phone, password }: Account) {
  const body = JSON.stringify({ username: phone, password, version: '1.4.0', platform: 'android' });
  const response = await fetch(`${backend.url}/api/authenticate?role=ROLE_USER`, { method: 'POST', body });
  assert.equal(response.status, 200, `${phone} could not sign in`);
  return ((await response.json()) as LoginResponse).id_token;
}

export const apiOf =
  (backend: Backend): Api =>
  async (account, method, path, body) => {
    const headers = {
      [WHOLE_ANSWERS]: 'yes',
      ...(account && { Authorization: `Bearer ${await tokenOf(backend, account)}` }),
    };
    // Without a body, `JSON.stringify` gives undefined and `fetch` sends none, as a GET requires.
    return (await fetch(backend.url + path, { method, headers, body: JSON.stringify(body) })).json();
  };
