/*
 * Runs each request that changes notifications against a fresh server and compares the marks of
 * two accounts afterwards. One account sends the request, and the other shows that nothing spilled
 * over.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { NotificationRecord } from '@/records';
import { OMAR } from '../seeds/doctorTable';
import { AMAL } from '../seeds/seedPatients';
import { testServer, type TestServer } from '../testing/testServer';

const listOf = ({ answer }: TestServer, as: number) =>
  answer<NotificationRecord[]>('GET /api/notification/', { as });

/** A letter for each notification, the newest first: "u" for unread, "r" for read, "s" for one of the system. */
const marksOf = async (server: TestServer, as: number) =>
  (await listOf(server, as)).map(({ meta, seen }) => (meta && seen ? 's' : seen ? 'r' : 'u')).join('');

// The sender's list starts as `uurruss`. Marking the newest as read gives `rurruss`, while
// deleting the read ones takes out both `r` and leaves `uuuss`, because system notifications stay.
for (const [request, marks] of [
  ['PUT /api/notification/update?notificationId=NEWEST&seen=true', 'rurruss'],
  ['DELETE /api/notification/NEWEST', 'urruss'],
  ['PUT /api/notification/update/true', 'rrrrrss'],
  ['PUT /api/notification/update/false', 'uuuuuss'],
  ['DELETE /api/notification/status/true', 'uuuss'],
  ['DELETE /api/notification/status/false', 'rrss'],
] as const) {
  test(`${request} changes the caller's notifications only`, async (t) => {
    const server = testServer(t);
    const [newest] = await listOf(server, AMAL);
    const sent = request.replace('NEWEST', String(newest?.id));
    // Only requests that name a notification differ from their template. The other account must
    // try first: after a deletion, a 404 would prove nothing about ownership.
    if (sent !== request) await server.refusal(404, sent, { as: OMAR });
    await server.answer(sent, { as: AMAL });
    assert.equal(await marksOf(server, AMAL), marks);
    assert.equal(await marksOf(server, OMAR), 'uuurs');
  });
}
