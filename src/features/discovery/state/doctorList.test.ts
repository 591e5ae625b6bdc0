/*
 * Runs the paged search for doctors through a real store against a fake server. Each test queues
 * its answers, dispatches requests through ask, and then looks at the address that was sent or at
 * what the slice holds.
 */
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { doctorList } from './doctorList';

/**
 * It always says that more pages follow, and without ids it is an empty page.
 */
const page = (number: number, ...ids: number[]) =>
  json({ number, last: false, content: ids.map((id) => ({ id })) });

/**
 * The answers are used up in the order of the requests, whatever these ask for. Later requests get
 * an empty page 0.
 */
function listWith(...answers: (Response | Promise<Response>)[]) {
  const requests = fakeServer(() => answers.shift() ?? page(0));
  const store = createStore();
  const slice = () => store.getState().AppointmentBookingReducer;
  async function ask(asked: Parameters<typeof doctorList.request>[0]) {
    store.dispatch(doctorList.request(asked));
    await settle();
  }
  return { requests, store, slice, ask, ids: () => slice().allDoctors?.map(({ id }) => id) };
}

// Zeros, empty text and null leave no trace in the query. The ampersand in a name is encoded, so
// it can't add a fee of its own.
test.each([
  [{ pageNumber: 0, specialityId: 0, fullName: '', rating: null }, ''],
  [{ pageNumber: 2, fullName: 'a&fee=1', gender: 'F' }, '&pageNumber=2&fullName=a%26fee%3D1&gender=F'],
  [
    { rating: '4', modeOfConsultation: 'chat', fee: 20, specialityId: 3 },
    '&specialityId=3&fee=20&messageConsultation=true&rating=4',
  ],
] as const)('the search for %j is sent with the query %p', async (asked, query) => {
  const { ask, requests } = listWith();
  await ask(asked);
  // Cuts off everything up to the language, so the test holds in both languages. The order of the
  // other parameters counts.
  expect(requests[0]?.url.replace(/^.*\?langKey=(en|ar)/, '')).toBe(query);
});

test('a doctor who moved onto the next page is listed once', async () => {
  const { ask, ids } = listWith(page(0, 1, 2), page(1, 2, 3));
  await ask({});
  await ask({ pageNumber: 1 });
  expect(ids()).toEqual([1, 2, 3]);
});

// The first answer is a proper page, but number 0 where 1 was asked for. The second has a good
// status and a body that is no JSON.
test.each([
  ['another page', () => page(0, 9)],
  ['no page at all', () => new Response('<html>Sign in to the hotel network</html>')],
])('an answer that is %s fails and leaves the list as it was', async (_, answer) => {
  const { ask, ids, slice } = listWith(page(0, 1), answer());
  await ask({});
  await ask({ pageNumber: 1 });
  expect([ids(), slice().allDoctorsProgress.status]).toEqual([[1], 'failed']);
});

test('an answer that comes after the reset is dropped', async () => {
  let answer = (_: Response) => {};
  // A promise runs its function at once, so answer is already the real resolve when the test calls
  // it below.
  const { ask, ids, store } = listWith(new Promise((resolve) => (answer = resolve)));
  await ask({});
  store.dispatch(doctorList.reset());
  answer(page(0, 1));
  await settle();
  expect(ids()).toBeUndefined();
});
