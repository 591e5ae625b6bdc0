/*
 * Mounts screens that use `useRead` and `usePages` on a store with working handlers, and plays the
 * server by hand. Requests are numbered from 0 in the order in which they are asked, and the tests
 * answer or fail them by that number, also out of order. `server.asked` keeps the queries, so it
 * shows which requests were sent and which were spared.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { doubt } from '@/foundation/api/failure';
import {
  handle,
  handleLatest,
  notSignedIn,
  operation,
  pagedOperation,
  readOperation,
  requestSlice,
} from '@/foundation/request';
import type { PageRecord } from '@/records';
import { heldAnswers } from '@/testing/heldAnswers';
import { renderWithEffects } from '@/testing/renderWithEffects';
import { usePages } from './usePages';
import { notYet, useRead, type ReadOptions } from './useRead';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name starts with `mock`. The value is read at each call of the hook, not when the mock is made.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
/**
 * The store holds a single slice as its whole state here, so the selector returns it as it is.
 */
const wholeState = (state: unknown) => state as never;

interface Page {
  id: string | typeof notYet;
  inView?: boolean;
}

function doctorPages(options?: ReadOptions) {
  const server = heldAnswers<string, string | typeof notSignedIn>();
  const writes = heldAnswers<void, true>();
  const doctor = readOperation<'doctor', string, string>({
    type: 'DOCTOR',
    field: 'doctor',
    run: server.run,
  });
  const rate = operation({ type: 'RATE', run: writes.run });
  // `changes` ties the write to the read: once a rating has ended, the doctor's data counts as
  // outdated.
  const { store, openScreen } = renderWithEffects(
    requestSlice([doctor]),
    handleLatest(doctor),
    handle(rate, { changes: [doctor] }),
  );
  const open = (page: Page) =>
    openScreen(({ id, inView = true }: Page) => {
      // Set in each render before `useRead` asks for the focus, so two screens can differ although
      // they share one variable.
      mockIsFocused = inView;
      return useRead(doctor, wholeState, id, options);
    }, page);
  return { server, writes, open, rate: () => act(() => void store.dispatch(rate.request())) };
}

test("doctor A's late answer or failure changes nothing on doctor B's page, nor B's on A's", async () => {
  const { server, open } = doctorPages();
  const a = open({ id: 'A' });
  await server.answer(0, 'Dr A');
  // Request 1, a reload of A. It is still open when B's page sends request 2.
  act(() => a.result.current.reload());
  a.rerender({ id: 'A', inView: false });
  const b = open({ id: 'B' });
  await server.fail(1, 'down');
  expect(b.result.current).toMatchObject({ data: null, loading: true, failed: false });

  await server.answer(2, 'Dr B');
  // The slice now holds B's data. A's page shows nothing rather than the wrong doctor, and does
  // not load while it is out of view.
  expect(a.result.current).toMatchObject({ data: null, loading: false, failed: false });

  b.unmount();
  // Back in view, A finds B's data in the slice and has to ask again, which is request 3.
  a.rerender({ id: 'A' });
  await server.answer(3, 'Dr A');
  expect([server.asked, a.result.current.data]).toEqual([['A', 'A', 'B', 'A'], 'Dr A']);
});

// 'missing' asks for the first visit alone, 'opened' also when the second screen mounts, and
// 'focused' also when the first screen comes back into view.
test.each([
  ['missing', 1],
  ['opened', 2],
  ['focused', 3],
] as const)(
  'with `when: "%s"`, two visits and a return to the first one ask the server %i times',
  async (when, times) => {
    const { server, open } = doctorPages({ when });
    const first = open({ id: notYet });
    expect(server.asked).toEqual([]);
    first.rerender({ id: 'A' });
    await server.answer(0, 'Dr A');
    first.rerender({ id: 'A', inView: false });
    const second = open({ id: 'A' });
    // The second screen shows the stored data at once, even where it asks for it again.
    expect(second.result.current.data).toBe('Dr A');
    second.unmount();
    first.rerender({ id: 'A' });
    expect(server.asked).toHaveLength(times);
  },
);

test('after a write, even a refused one, a screen reads its data again as soon as it is in view', async () => {
  const { server, writes, open, rate } = doctorPages();
  const page = open({ id: 'A' });
  await server.answer(0, 'unrated');
  rate();
  // The screen is in view, so the refused write is followed by request 1 straight away.
  await writes.fail(0, 'refused');
  await server.answer(1, 'unrated');
  expect(server.asked).toHaveLength(2);

  page.rerender({ id: 'A', inView: false });
  rate();
  await writes.fail(1, doubt('lost'));
  // Out of view, the data is outdated but not yet read again. Request 2 goes out when the screen
  // returns.
  expect(server.asked).toHaveLength(2);
  page.rerender({ id: 'A' });
  await server.fail(2, 'down');
  // A failed new read keeps the old data on the screen, and `outdated` tells that it may no longer
  // be true.
  expect(page.result.current).toMatchObject({ data: 'unrated', failed: true, outdated: true });

  rate();
  await writes.answer(2, true);
  await server.answer(3, 'rated');
  expect(page.result.current).toMatchObject({ data: 'rated', failed: false, outdated: false });
});

test('a page gets its data even if the page before it resets the slice as it goes', async () => {
  const server = heldAnswers<string, string>();
  const doctor = readOperation({ type: 'DOCTOR', field: 'doctor', run: server.run });
  const { store, openScreen } = renderWithEffects(requestSlice([doctor]), handleLatest(doctor));
  mockIsFocused = true;
  const { result, rerender } = openScreen((id: string) => {
    // The cleanup runs when the id changes, so the reset for A arrives just as the page turns to
    // B.
    useEffect(() => () => void store.dispatch(doctor.reset()), [id]);
    return useRead(doctor, wholeState, id);
  }, 'A' as string);
  await server.answer(0, 'Dr A');
  rerender('B');
  // How many requests the reset causes is left open, so the last one is answered, whatever its
  // number.
  await server.answer(server.asked.length - 1, 'Dr B');
  expect(result.current.data).toBe('Dr B');
});

test('a read that is not sent, since nobody is signed in, does not load for ever', async () => {
  const { server, open } = doctorPages();
  const page = open({ id: 'A' });
  await server.answer(0, notSignedIn);
  expect(page.result.current).toMatchObject({ loading: false, failed: true });
});

test('a list repeats its query for each page, retries the page that failed, and starts afresh for another query', async () => {
  type Query = { name: string; pageNumber?: number };
  const server = heldAnswers<Query, PageRecord<number>>();
  const page = (number: number, ...content: number[]) => ({ number, content }) as PageRecord<number>;
  const list = pagedOperation({
    type: 'LIST',
    field: 'ids',
    pagination: 'paging',
    run: server.run,
    // The id tells apart items that come twice: page 0 brings 1 and 2, page 1 brings 2 and 3, and
    // the list becomes 1, 2, 3.
    idOf: (id) => id,
  });
  const { openScreen } = renderWithEffects(requestSlice([list]), handleLatest(list));
  mockIsFocused = true;
  const { result, rerender } = openScreen(
    (name: string) => usePages(list, wholeState, { name }),
    'a' as string,
  );
  // Reports the end twice before the screen is drawn again. Each pair must lead to one request, as
  // the list of queries at the end shows.
  const reachEnd = () => act(() => [1, 2].forEach(() => result.current.loadNext()));

  await server.answer(0, page(0, 1, 2));
  reachEnd();
  // Page 1 was asked for, but the answer calls itself page 0. It counts as a failure, and its item
  // 9 is not added.
  await server.answer(1, page(0, 9));
  expect(result.current).toMatchObject({ data: [1, 2], failed: true, isAtEnd: true });
  reachEnd();
  await server.answer(2, page(1, 2, 3));
  expect(result.current.data).toEqual([1, 2, 3]);

  // Asks for page 2 of 'a' and then changes the query. The answer to request 3 comes too late and
  // is dropped, while request 4 starts 'b' at its first page.
  reachEnd();
  rerender('b');
  await server.answer(3, page(2, 4));
  expect(result.current.data).toBeNull();
  await server.answer(4, page(0));
  // An empty page ends the list, so no 'b1' is asked for.
  reachEnd();
  expect(server.asked.map(({ name, pageNumber = 0 }) => name + pageNumber)).toEqual([
    'a0',
    'a1',
    'a1',
    'a2',
    'b0',
  ]);
});

test('a list is read again as far as its reader has come, both after a write and after a failure', async () => {
  const server = heldAnswers<{ pageNumber?: number }, PageRecord<number>>();
  const page = (number: number, ...content: number[]) => ({ number, content }) as PageRecord<number>;
  const list = pagedOperation({
    type: 'LIST',
    field: 'ids',
    pagination: 'paging',
    run: server.run,
    idOf: (id) => id,
  });
  const { store, openScreen } = renderWithEffects(requestSlice([list]), handleLatest(list));
  mockIsFocused = true;
  const { result } = openScreen(() => usePages(list, wholeState, {}));
  await server.answer(0, page(0, 1, 2));
  act(() => result.current.loadNext());
  await server.answer(1, page(1, 3, 4));

  // Two pages are loaded, so the new read takes two requests, 2 and 3.
  act(() => void store.dispatch(list.outdated()));
  await server.answer(2, page(0, 2, 3));
  // The old items stay until the last page has arrived. Replacing them page by page would shorten
  // the list under the reader.
  expect(result.current.data).toEqual([1, 2, 3, 4]);
  await server.answer(3, page(1, 4, 5));
  expect(result.current.data).toEqual([2, 3, 4, 5]);

  act(() => void store.dispatch(list.outdated()));
  await server.fail(4, 'down');
  // The failed read had stopped at its first page. `retry` starts over from page 0 and again goes
  // as far as page 1.
  act(() => result.current.retry());
  await server.answer(5, page(0, 2, 3));
  await server.answer(6, page(1, 4, 6));
  expect(result.current).toMatchObject({ data: [2, 3, 4, 6], failed: false });

  act(() => result.current.loadNext());
  // Reading the list again does not move its end: after pages 0 and 1, the next one is still page
  // 2.
  expect(server.asked.at(-1)).toMatchObject({ pageNumber: 2 });
});
