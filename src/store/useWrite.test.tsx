/*
 * Runs `useWrite` in a real store whose requests wait in `heldAnswers` until a test settles them
 * by place, counted from 0 in the order they were sent. The first three tests collect what the
 * callbacks get in `heard` and compare it with the toasts. The last two put `DraftsReducer` in the
 * store and follow the typed text from one visit to the next. Each visit must send before it
 * unmounts, as the answer is meant to find the page gone.
 */
import { act } from '@testing-library/react-native';
import { combineReducers } from 'redux';
import { DraftsReducer, sentKeyOf } from '@/foundation/forms/DraftsReducer';
import { useDraft } from '@/foundation/forms/useDraft';
import { useNewDraftKey } from '@/foundation/forms/useNewDraftKey';
import { handle, operation, requestSlice } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import { heldAnswers } from '@/testing/heldAnswers';
import { renderWithEffects } from '@/testing/renderWithEffects';
import { useWrite, type WriteListeners } from './useWrite';

jest.mock('@/foundation/toast/toastState', () => ({ showToast: jest.fn(), hideErrorToast: jest.fn() }));

function start() {
  const server = heldAnswers<number, string>();
  const cancel = operation({ type: 'CANCEL', run: server.run });
  // These writes pass no `draftKey`, so `useWrite` touches no draft and the store can do without
  // `DraftsReducer`.
  const { openScreen } = renderWithEffects(requestSlice([]), handle(cancel));
  const heard: string[] = [];
  const open = (name: string, listeners?: WriteListeners<[number], string>) =>
    openScreen(() =>
      useWrite(cancel, {
        successText: `Cancelled in ${name}`,
        onSuccess: (answer) => heard.push(`${name}: ${answer}`),
        // With `onError` given, a failure shows no toast while the screen is in view. No
        // navigation is provided here, so a mounted screen counts as in view.
        onError: (failure) => heard.push(`${name}: ${failure}`),
        ...listeners,
      }),
    );
  return { server, heard, open };
}

test('two screens of one kind each hear their own outcome, and a double tap sends once', async () => {
  const { server, heard, open } = start();
  const [one, other] = [open('one').result, open('other').result];
  // Both taps fall into one `act`, before `busy` can be drawn, so only the `underWay` ref can stop
  // the second.
  act(() => [1, 1].forEach((id) => one.current.send(id)));
  act(() => other.current.send(2));

  // Place 1 is the request of `other`. It ends first, so an outcome handed out in the order of
  // sending would reach the wrong screen.
  await server.fail(1, 'refused');
  expect([one.current.busy, other.current.busy]).toEqual([true, false]);
  await server.answer(0, 'accepted');

  expect(server.asked).toEqual([1, 2]);
  expect(heard).toEqual(['other: refused', 'one: accepted']);
  expect(jest.mocked(showToast).mock.calls).toEqual([['success', 'Cancelled in one']]);
});

test('an outcome that comes after its screen was left is told by a toast, and not to the next visit', async () => {
  const { server, heard, open } = start();
  for (const id of [1, 2]) {
    const visit = open(`visit ${id}`);
    act(() => visit.result.current.send(id));
    visit.unmount();
  }
  open('next visit');
  await server.fail(0, 'Too late to cancel.');
  await server.answer(1, 'accepted');

  expect(heard).toEqual([]);
  // The failure gets a toast although `onError` is given, because an unmounted screen is not in
  // view.
  expect(jest.mocked(showToast).mock.calls).toEqual([
    ['error', 'Too late to cancel.', { ofElsewhere: true }],
    ['success', 'Cancelled in visit 2'],
  ]);
});

test("a screen whose `onSuccess` throws does not stop another screen's write", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { server, heard, open } = start();
  // `JSON.parse('no JSON')` throws inside `onEnd`, while the request of `other` still waits for
  // its answer.
  const careless = open('careless', { onSuccess: (answer) => JSON.parse(answer) }).result;
  const other = open('other').result;
  act(() => careless.current.send(1));
  act(() => other.current.send(2));
  await server.answer(0, 'no JSON');
  await server.answer(1, 'accepted');

  expect(heard).toEqual(['other: accepted']);
});

test('a draft outlives its page until it is saved, and what was typed during the save stays', async () => {
  const server = heldAnswers<string, string>();
  const save = operation({ type: 'SAVE', run: server.run });
  const { openScreen } = renderWithEffects(combineReducers({ DraftsReducer }), handle(save));
  const open = () =>
    openScreen(() => {
      const [text, type] = useDraft<string>('notes 7');
      // `useWrite` only removes this entry, after a success, so the test has to fill it itself.
      const [sent, keepSent] = useDraft<string>(sentKeyOf('notes 7'));
      return { text, type, sent, keepSent, ...useWrite(save, { draftKey: 'notes 7' }) };
    });
  /** Types and saves in one visit, which is over before the answer comes. Gives the text that it found. */
  function visit(typed: string | undefined, thenTyped?: string) {
    const { result, unmount } = open();
    const found = result.current.text;
    // Typing comes before sending, since `send` takes the draft in the store at that moment as the
    // text sent. What differs from it at the success counts as typed since.
    if (typed) act(() => result.current.type(typed));
    if (typed) act(() => result.current.send(typed));
    if (typed) act(() => result.current.keepSent(typed));
    if (thenTyped) act(() => result.current.type(thenTyped));
    unmount();
    return found;
  }

  visit('Rest');
  // The failure keeps the draft and ends the save. Until then, `send` would ignore a second save
  // of the same draft.
  await server.fail(0, 'refused');
  expect(visit('Rest, water', 'Rest, water, tea')).toBe('Rest');
  await server.answer(1, 'saved');
  // Otherwise the next save would look on the server for the text that has just been saved.
  expect(open().result.current.sent).toBeUndefined();
  // "Rest, water" was sent and "Rest, water, tea" stood in the draft at the success, so the later
  // text is found here.
  expect(visit('All of it')).toBe('Rest, water, tea');
  await server.answer(2, 'saved');
  // Nothing was typed after "All of it" was sent, so the success removed the whole draft.
  expect(visit(undefined)).toBeUndefined();
});

test('a new form is empty while another is saved, whose text returns only if it was not stored', async () => {
  const server = heldAnswers<string, string>();
  const add = operation({ type: 'ADD', run: server.run });
  const { openScreen } = renderWithEffects(combineReducers({ DraftsReducer }), handle(add));
  const open = () =>
    openScreen(() => {
      const draftKey = useNewDraftKey('new record');
      const [text, type] = useDraft<string>(draftKey);
      return { text, type, ...useWrite(add, { draftKey, isStored: (failure) => failure === 'no files' }) };
    });
  function addAndLeave(typed: string) {
    const { result, unmount } = open();
    const found = result.current.text;
    act(() => result.current.type(typed));
    act(() => result.current.send(typed));
    unmount();
    return found;
  }

  // The second form opens while "Scan" is still being saved, and must not find it.
  expect([addAndLeave('Scan'), addAndLeave('Fever')]).toEqual([undefined, undefined]);
  await server.fail(0, 'refused');
  // "no files" counts as stored, and the page of "Fever" is gone, so its draft is removed at once.
  // Only "Scan" is left to be found.
  await server.fail(1, 'no files');
  expect(addAndLeave('Scan of a knee')).toBe('Scan');

  // A page that is still open keeps its text, to offer another try. The draft is removed when the page closes.
  const { result, unmount } = open();
  act(() => result.current.type('Rash'));
  act(() => result.current.send('Rash'));
  // Place 3 is "Rash"; place 2, "Scan of a knee", is still waiting and is answered after this page
  // has closed.
  await server.fail(3, 'no files');
  expect(result.current.text).toBe('Rash');
  unmount();
  await server.answer(2, 'saved');
  expect(open().result.current.text).toBeUndefined();
});
