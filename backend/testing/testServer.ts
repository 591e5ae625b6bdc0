/*
 * Sends requests to an app in memory, with the clock held still. `send` is the base: `answer` also
 * demands a 200, and `refusal` demands a given status and an unchanged state. `proofOf` chains two
 * answers to prove a phone number. `Date.now` is replaced before the state is seeded, so that
 * seeds, sessions and requests go by the same clock.
 */
import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { inspect } from 'node:util';
import type { BookAppointmentData, ErrorBody, PhoneProof, PhoneProofHandle } from '@/records';
import { createApp } from '../createApp';
import { SMS_CODE } from '../demoAccounts';
import { everybody } from '../model/people';
import { DAY } from '../model/time';
import { seedState } from '../seeds/seedState';

export const BOOK = 'POST /api/appointment/patient/add/v1?isPublic=false';

/** Friday 10 May 2030, 11:10 in Libya. */
export const NOW = Date.UTC(2030, 4, 10, 9, 10);

interface Sent {
  /** A profile id, or a session token. */
  as?: number | string;
  /** Text goes out as it is, all else as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
}

/**
 * With null for `availabilityId` this is a booking for chat only; with an id it is a video booking
 * of that slot.
 */
export const bookingBody = (doctorId: number, availabilityId: number | null): BookAppointmentData => ({
  clinic: {},
  doctor: {},
  doctorId,
  doctorNotes: null,
  endTime: null,
  patient: {},
  problemDetails: 'A cough',
  startTime: null,
  patientMeta: {},
  specialityDTO: {},
  status: 0,
  appointmentType: 1,
  availabilityId,
  fee: 0.01,
  videoMode: availabilityId !== null,
  audioMode: false,
  messageMode: true,
  chatOnly: availabilityId === null,
});

/** A seeded back end without a port, whose time passes only by `wait`. Requests are written "GET /path". */
export function testServer(t: TestContext, options?: Parameters<typeof seedState>[0]) {
  let now = NOW;
  t.mock.method(Date, 'now', () => now);
  const state = seedState(options);
  const app = createApp(state);
  // Made once for the people in the seeds. Somebody who registers during a test is not in this
  // map, so `as` then needs the session token itself. The sessions are issued for a day, which
  // `wait` can use up.
  const tokens = new Map(everybody(state).map((person) => [person.id, state.sessions.issue(person, DAY)]));
  // By default `inspect` shortens deep objects and long arrays, and a change in the part left out
  // would go unnoticed.
  const snapshot = () => inspect(state, { depth: Infinity, maxArrayLength: null, breakLength: Infinity });

  async function send(request: string, { as, body, headers }: Sent = {}) {
    const [method, path = ''] = request.split(' ');
    // An id without a token gives undefined, and the request then goes out with no authorization
    // header.
    const token = typeof as === 'number' ? tokens.get(as) : as;
    return app.request(path, {
      method,
      headers: { ...(token && { authorization: `Bearer ${token}` }), ...headers },
      body: typeof body === 'string' ? body : JSON.stringify(body),
    });
  }

  async function answer<Answer>(request: string, sent?: Sent) {
    const response = await send(request, sent);
    const body: unknown = await response.json();
    assert.equal(response.status, 200, `${request}: ${JSON.stringify(body)}`);
    return body as Answer;
  }

  /** Expects a refusal with this status, and checks that it has changed nothing. */
  async function refusal(status: number, request: string, sent?: Sent) {
    const before = snapshot();
    const response = await send(request, sent);
    assert.equal(response.status, status, `${request} ${JSON.stringify(sent)}`);
    // Compared inside `assert.ok`, so that a failure prints this one sentence and not two whole
    // states.
    assert.ok(snapshot() === before, `${request} was refused, yet changed something`);
    return (await response.json()) as ErrorBody;
  }

  async function proofOf(phoneNumber: string) {
    const handle = await answer<PhoneProofHandle>('POST /dev/phone/start', { body: { phoneNumber } });
    const body = { ...handle, code: SMS_CODE };
    return (await answer<PhoneProof>('POST /dev/phone/confirm', { body })).idToken;
  }

  return { app, state, send, answer, refusal, proofOf, wait: (time: number) => (now += time) };
}

export type TestServer = ReturnType<typeof testServer>;
