/*
 * Runs the real store against a fake server and compares the requests it sent, in order and with
 * their tokens. The four cases combine two ways to leave with a grant before or after leaving.
 */
import { logoutUserSuccess } from '@/features/accounts/state/sessionActions';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { htiNumber } from '../state/htiNumber';

const open = htiNumber.request;
const waysOut = { 'closing the dialog': htiNumber.reset, 'signing out': logoutUserSuccess };

test.each([
  ['closing the dialog', 'too late'],
  ['closing the dialog', 'in time'],
  ['signing out', 'too late'],
  ['signing out', 'in time'],
] as const)(
  '%s gives back a voice line that was granted %s, before the next line is asked for',
  async (way, granted) => {
    // Replaced at each request for a line, so it answers the latest one.
    let grant = () => {};
    const requests = fakeServer((url) =>
      url.includes('getAvailableNumber')
        ? new Promise((resolve) => (grant = () => resolve(json({ id: 7, sipServer: 'sip.test' }))))
        : json({ done: true }),
    );
    // Keeps the part of the address after `hti/`, with the token that was sent.
    const sent = () =>
      requests.map(({ url, headers }) => `${/hti\/(.*)/.exec(url)?.[1]} ${headers.Authorization}`);
    const store = createStore();
    await sessionToken.set('first');

    store.dispatch(open());
    await settle();
    if (granted === 'in time') grant();
    await settle();
    // The token changes before the line goes back, so the return must still carry `first`.
    await sessionToken.set('second');
    store.dispatch(waysOut[way]());
    store.dispatch(open());
    // Still answers the first request, since the second waits for the return. If it was granted in
    // time, resolving again does nothing.
    grant();
    await settle();

    expect(sent()).toEqual([
      'getAvailableNumber Bearer first',
      'setAvailableNumberAgain?id=7 Bearer first',
      'getAvailableNumber Bearer second',
    ]);
    expect(store.getState().FetchHTINumberDataReducer).toMatchObject({
      isLoading: true,
      htiNumberData: null,
    });
    // Grants and ends the second loan too, so that nothing stays pending after the test.
    store.dispatch(waysOut['closing the dialog']());
    grant();
    await settle();
  },
);
