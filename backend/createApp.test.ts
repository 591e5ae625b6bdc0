import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { ErrorBody } from '@/records';
import * as resources from './resourceList';
import { HANA, OMAR } from './seeds/doctorTable';
import { AMAL, YOUSEF } from './seeds/seedPatients';
import { BOOK, bookingBody, testServer } from './testing/testServer';

const forged = `e30.${Buffer.from('{"sub":"101","auth":"ROLE_PATIENT"}').toString('base64url')}.x`;
const CALLERS = [undefined, forged, AMAL, OMAR];
const OUTCOMES = {
  anybody: ['in', 'in', 'in', 'in'],
  'signed in': [401, 401, 'in', 'in'],
  patient: [401, 401, 'in', 403],
  doctor: [401, 401, 403, 'in'],
};

for (const [name, { routes, access }] of Object.entries(resources)) {
  test(`every endpoint of ${name} lets in those it is for, and nobody else`, async (t) => {
    const { send } = testServer(t);
    const served = routes.filter(({ path }) => /^\/api(\/|$)/.test(path));
    assert.deepEqual(
      served.map(({ method, path }) => `${method} ${path.replace(/{.*?}/g, '')}`).sort(),
      Object.keys(access).sort(),
      'a new endpoint needs its row in the table at the top of its file',
    );
    for (const [request, who] of Object.entries(access)) {
      const outcomes = [];
      for (const as of CALLERS) {
        const { status } = await send(request.replace(/:\w+/g, '21'), { as });
        outcomes.push([401, 403].includes(status) ? status : 'in');
      }
      assert.deepEqual(outcomes, OUTCOMES[who], request);
    }
  });
}

test("a request for another person's record is answered as if there were none", async (t) => {
  const { answer, refusal } = testServer(t);
  for (const as of [AMAL, OMAR]) await answer('GET /api/appointment/patient/view/1001', { as });
  for (const as of [YOUSEF, HANA]) await refusal(404, 'GET /api/appointment/patient/view/1001', { as });
  const body = { id: AMAL, contentType: 'image/jpeg' };
  await refusal(404, 'PUT /api/patient/imageUpload', { as: YOUSEF, body });
  await refusal(404, 'POST /api/account/change_password', {
    as: YOUSEF,
    body: { userId: 101, oldPassword: 'patient-demo', newPassword: 'taken-over' },
  });
});

test('a senseless request is refused with a message, and never crashes the server', async (t) => {
  const { app, send } = testServer(t);
  const keys = ['user', 'username', 'password', 'phoneNumber', 'language', 'id', 'firstName', 'token'];
  const odd = [null, -1, 1e99, '\ud800', [], { toString: 1 }];
  const bodies = [
    '',
    '{"a":',
    'null',
    '[]',
    ...odd.map((v) => Object.fromEntries(keys.map((key) => [key, v]))),
  ];
  const calls: Array<[request: string, body?: unknown]> = [['GET /nowhere'], ['DELETE /api/patient/profile']];
  for (const { method, path } of app.routes.filter((route) => route.method !== 'ALL')) {
    const request = `${method} ${path.replace(/:[^/]+/g, '%E0%A4%A')}?id=x&pageNumber=-1&code=%`;
    if (method === 'GET') calls.push([request]);
    else for (const body of bodies) calls.push([request, body]);
  }
  for (const key of Object.keys(bookingBody(HANA, null))) {
    for (const value of odd) {
      calls.push([`${BOOK}&appointmentPayingMethod=0`, { ...bookingBody(HANA, null), [key]: value }]);
    }
  }
  // Signing out comes last: once it succeeds, all other requests are refused.
  calls.sort(([a], [b]) => Number(a.includes('logout')) - Number(b.includes('logout')));
  for (const [request, body] of calls) {
    const response = await send(request, { as: request.includes('/doctor/') ? OMAR : AMAL, body });
    if (response.ok) continue;
    const { error, message } = (await response.json()) as ErrorBody;
    assert.ok(response.status < 500 && error && message, `${request} ${JSON.stringify(body)}`);
  }
});

test('an address with needless slashes works, and a page on another port may send requests', async (t) => {
  const { answer, send } = testServer(t);
  await answer('GET /api//patient/profile/', { as: AMAL });
  const headers = { origin: 'http://localhost:8081', 'access-control-request-method': 'PUT' };
  const preflight = await send('OPTIONS /api/patient/update/', { headers });
  assert.match(preflight.headers.get('access-control-allow-headers') ?? '', /authorization.*langkey/);
  for (const response of [preflight, await send('GET /api/patient/profile/', { headers })]) {
    assert.equal(response.headers.get('access-control-allow-origin'), headers.origin);
    assert.equal(response.headers.get('access-control-allow-credentials'), 'true');
  }
});

test("a refusal is in the language that the request names, else in the account's, else in the device's", async (t) => {
  const { answer, refusal } = testServer(t);
  const isArabic = async (sent: Parameters<typeof refusal>[2]) =>
    /\p{Script=Arabic}/u.test((await refusal(404, 'GET /api/nowhere', sent)).message);
  await answer('PUT /api/patient/update/', { as: AMAL, body: { user: { langKey: 'ar' } } });
  assert.equal(await isArabic({ as: AMAL, headers: { langKey: 'en' } }), false);
  assert.equal(await isArabic({ as: AMAL, headers: { 'accept-language': 'en' } }), true);
  assert.equal(await isArabic({ headers: { 'accept-language': 'ar-LY,en' } }), true);
  assert.equal(await isArabic({ headers: { langKey: 'constructor' } }), false);
});
