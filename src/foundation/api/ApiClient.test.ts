/*
 * Pins down how the API helpers report the outcome of a request, with a fake server in place of
 * the network. The central distinction is between done, refused and in doubt, because topUpOnce
 * uses it to tell a refused payment from one that it has to look for in the history. Further tests
 * cover the time limit, which addresses get the token, how values are joined into an address and
 * how answers are tidied.
 */
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { fakeServer, json } from '@/testing/fakeServer';
import {
  answered,
  answerWith,
  ApiClient,
  ApiResponseClient,
  Endpoints,
  failureText,
  isInDoubt,
  isNoAnswer,
  pathOf,
  withQuery,
} from '.';
import { t } from '../i18n';
import { notSignedIn } from '../request';
import { sessionToken } from '../storage/sessionToken';
import { displayServerError } from './displayServerError';

/**
 * The voucher code here and the token set before each test are the two values that must not turn
 * up in the log.
 */
const URL = `${Endpoints.ADD_CREDIT_ICASH_URL}?voucherCode=5001`;
const page = (status: number) => new Response('<html>', { status, statusText: 'Bad' });
/**
 * Turns a rejection into a plain value, since the helpers may throw a string or a whole body, not
 * just an Error.
 */
const failureOf = (request: Promise<unknown>) =>
  request.then(
    () => 'no failure',
    (thrown: unknown) => thrown,
  );
const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

// Some tests remove the token, so it is set again before each one.
beforeEach(() => sessionToken.set('secret'));

describe.each([
  'getRequestData',
  'getRequestDataStrapi',
  'postRequestData',
  'putRequestDataText',
  'deleteRequest',
  'postRequestDataWithoutToken',
] as const)('%s', (helper) => {
  // The last two columns differ on purpose: the caller gets the server's own words or body, while
  // the user sees them only if they are a readable message.
  test.each<[string, () => Response, unknown, string]>([
    ['a message', () => json({ error: 'taken', message: 'Taken.' }, 409), 'Taken.', 'Taken.'],
    [
      'the key of a text',
      () => json({ error: 'x', message: 'error.http.409' }, 409),
      'error.http.409',
      t('Generic:error'),
    ],
    ['a body without a message', () => json({ code: 7 }, 400), { code: 7 }, t('Generic:error')],
    ['a web page', () => page(404), 'Error 404: Bad', t('Generic:error')],
  ])('fails on a refusal with %s, and logs no secret', async (_, answer, thrown, shown) => {
    fakeServer(answer);
    const request: (url: string) => Promise<unknown> = ApiClient[helper];
    const failure = await failureOf(request(URL));
    expect([failure, failureText(failure), isNoAnswer(failure)]).toEqual([thrown, shown, false]);
    expect(JSON.stringify(warn.mock.calls)).not.toMatch(/secret|5001/);
  });
});

// Under status 200 an error body still rejects with its message. Under 500 the message "SQL" gives
// way to the general text.
test('a read fails on an error body or a web page under a good status, and never shows the words of a broken server', async () => {
  fakeServer(() => json({ error: 'x', message: 'No.' }));
  await expect(ApiClient.getRequestData(URL)).rejects.toBe('No.');
  for (const answer of [() => page(200), () => json({ error: 'x', message: 'SQL' }, 500)]) {
    fakeServer(answer);
    expect(failureText(await failureOf(ApiClient.getRequestData(URL)))).toBe(t('Generic:error'));
  }
});

/**
 * These helpers must agree on the verdict for the same answer, so a caller can switch between them
 * without changing how it handles failures.
 */
const writes: ((url: string) => Promise<unknown>)[] = [
  ApiClient.postRequestData,
  (url) => ApiClient.postRequestData(url, '', true),
  ApiClient.putRequestData,
  ApiClient.putRequestData1,
  ApiClient.putRequestDataText,
  ApiClient.putRequestDataWithoutResponse,
  ApiClient.deleteRequest,
  (url) => ApiClient.postRequestDataWithoutTokenFP(url, '', true, true),
  ApiResponseClient.postRequest,
  ApiResponseClient.putRequestData,
];

// In doubt means that the server may have carried out the write. A 409 or an error member under
// 200 is a clear no, but a 500 is not, even with an error member. Half a record under 200 does not
// count as done either, while an empty body or plain text does.
test.each<[string, string, () => Response | Promise<Response>]>([
  ['nothing', 'done', () => new Response('')],
  ['plain text', 'done', () => new Response('Saved')],
  ['409', 'refused', () => json({ error: 'taken' }, 409)],
  ['200 and an error member', 'refused', () => json({ error: 'taken' })],
  ['504', 'in doubt', () => page(504)],
  ['500 and an error member', 'in doubt', () => json({ error: 'x', message: 'SQL' }, 500)],
  ['200 and a web page', 'in doubt', () => page(200)],
  ['200 and half a record', 'in doubt', () => new Response('{"id":')],
  ['silence', 'in doubt', () => Promise.reject(new TypeError('Failed to fetch'))],
])('a write answered with %s is %s, whichever helper sends it', async (_, verdict, answer) => {
  fakeServer(answer);
  for (const write of writes) {
    const failure = await failureOf(write(URL));
    // Success is ruled out first, because isInDoubt is meant for failures only.
    expect(failure === 'no failure' ? 'done' : isInDoubt(failure) ? 'in doubt' : 'refused').toBe(verdict);
    expect(failureText(failure)).not.toContain('SQL');
  }
});

// Here answered() is the stricter check: "{}" and "null" passed as JSON but confirm nothing, so
// the caller has to read back. An empty body or plain text is accepted.
test.each([
  ['{}', true],
  ['null', true],
  ['', false],
  ['Done', false],
])('the answer "%s" to a write that can be read back leaves it in doubt: %s', async (body, expected) => {
  fakeServer(() => new Response(body));
  for (const write of writes)
    if (write !== ApiClient.putRequestDataWithoutResponse)
      expect(isInDoubt(await failureOf(answered(write(URL))))).toBe(expected);
});

test.each([null, '', 'OK', {}, { id: null }])(
  'the answer %j leaves a write that needs an id in doubt',
  async (body) => {
    // answerWith throws at once, and the async wrapper turns that into the rejection that
    // failureOf expects. An id of null counts as missing, just like no id.
    expect(isInDoubt(await failureOf((async () => answerWith<{ id: number }>('id', body))()))).toBe(true);
  },
);

// The first server ends only when the request is aborted. The second delivers its headers but
// never its body, so the time limit must cover reading the body too.
test.each<[string, Parameters<typeof fakeServer>[0]]>([
  [
    'a silent server',
    (_, { signal }) => new Promise((_, reject) => signal?.addEventListener('abort', reject)),
  ],
  ['a body that stalls', () => Object.assign(json(1), { text: () => new Promise(() => {}) })],
])('%s counts as no answer after a while', async (_, answer) => {
  jest.useFakeTimers();
  fakeServer(answer);
  // Not awaited yet: the clock is fake, so the request can time out only once the next line moves
  // it on.
  const failure = failureOf(ApiClient.getRequestData(URL));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(isNoAnswer(await failure)).toBe(true);
  jest.useRealTimers();
});

// Four requests leave, and only the one to the back end carries headers; two missing headers join
// to ",". getRequestDataWithoutAuth does send the token there if one exists.
test('token and language go to the back end alone, and a guest sends no private read', async () => {
  const requests = fakeServer(() => json(1));
  for (const url of [URL, Endpoints.FETCH_LOCATION_URL, 'https://api.test.evil.example/api/'])
    await ApiClient.getRequestDataWithoutAuth(url);
  await ApiClient.putRequestData('https://elsewhere.example/api/');
  await sessionToken.remove();
  // The read resolves with notSignedIn instead of rejecting, and adds no fifth entry to the
  // requests.
  expect(await ApiClient.getRequestData(URL)).toBe(notSignedIn);
  expect(requests.map(({ headers }) => [headers.Authorization, headers.langKey].join())).toEqual([
    'Bearer secret,en',
    ',',
    ',',
    ',',
  ]);
});

test('a token left in plain storage moves to the secure one', async () => {
  await sessionToken.remove();
  await storage.set('authenticationToken', 'old');
  // Asking for the header is what moves the token, so both places are checked only afterwards.
  expect(await ApiClient.getAuthorizationHeader()).toBe('Bearer old');
  expect(
    await Promise.all([storage, secureStorage].map((place) => place.get('authenticationToken'))),
  ).toEqual([null, 'old']);
});

test('no value can change the address that it is joined into', () => {
  // Zero is kept, while undefined and empty values are left out. Half of a surrogate pair would
  // make encodeURIComponent throw, so it is sent as the replacement character.
  expect(withQuery('/a', { name: 'A&b=+ \ud83d', page: 0, none: undefined, empty: '' })).toBe(
    '/a?name=A%26b%3D%2B%20%EF%BF%BD&page=0',
  );
  expect(['/a?', '/a?b=1'].map((url) => withQuery(url, { c: 2 }))).toEqual(['/a?c=2', '/a?b=1&c=2']);
  // The slash becomes %2F, so "../x" stays one segment and cannot climb up the path.
  expect(pathOf(21, '../x?y', '01-02-2026 10:00:00')).toBe('21/..%2Fx%3Fy/01-02-2026%2010%3A00%3A00');
});

// The first two answers share the HTTP status 400; the status inside the body picks the text.
test.each<[string, () => Response, string | undefined]>([
  [
    'a known code',
    () => json({ error: 'invalid', status: 60002 }, 400),
    'Insufficient balance in the Miza account',
  ],
  ['an unknown code', () => json({ error: 'invalid', status: 1 }, 400), undefined],
  [
    'no answer',
    () => {
      throw new TypeError('Failed to fetch');
    },
    'Request could not be processed! Try again later',
  ],
])('a top-up that fails with %s has the text for that failure, if there is one', async (_, answer, text) => {
  fakeServer(answer);
  expect(displayServerError(await failureOf(ApiResponseClient.putRequestData(URL)))).toBe(text);
});

// Only entries of a list are dropped: the null parent is a field and stays.
test('empty entries are dropped from lists at any depth', async () => {
  await sessionToken.set('secret');
  fakeServer(() => json([null, { id: 1, specialities: [null, { id: 2, parent: null }] }]));
  expect(await ApiClient.getRequestData(URL)).toEqual([{ id: 1, specialities: [{ id: 2, parent: null }] }]);
});

test('deleting a record that is gone already succeeds, and changing it fails', async () => {
  fakeServer(() => json({ error: 'not_found', message: 'Nothing was found.' }, 404));
  // The record is gone, as the caller wanted, so repeating a delete does no harm. A change has
  // nothing left to apply to and must report it.
  await expect(ApiClient.deleteRequest(URL)).resolves.toBeDefined();
  await expect(ApiClient.putRequestData(URL)).rejects.toBe('Nothing was found.');
});
