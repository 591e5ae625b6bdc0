/*
 * Checks how saving available hours ends when the server's answers are negative, malformed or
 * lost. Each case sets up a fake server, dispatches the save on a new store through `save`, and
 * then compares both the calendar state and the requests that were made.
 */
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { saveAvailability } from '../state/availabilityWrites';

const availability = {
  startTime: '05-05-2030 07:00:00',
  endTime: '05-05-2030 08:00:00',
  recursive: 0,
  fee: 10,
};
const body = JSON.stringify(availability);

/**
 * Waits for the saga to settle before it reads the state, which would otherwise still be that of a
 * running save.
 */
async function save() {
  const store = createStore();
  store.dispatch(saveAvailability.request(body));
  await settle();
  return store.getState().DoctorCalendarReducer;
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

// Only the boolean true frees the hours: the text 'true', a missing member and null all count as
// taken.
test.each([[{ available: false }], [{ available: 'true' }], [{}], [null]])(
  'an availability is not saved when the check of its hours answers %j',
  async (answer) => {
    const requests = fakeServer(() => json(answer));
    expect(await save()).toMatchObject({ savingAvailabilityError: 'Slot Not Available' });
    // Matching the whole list also proves that the check was the only request, so nothing was
    // posted.
    expect(requests.map(({ url }) => decodeURIComponent(url.split('?')[1]!))).toEqual([
      'startDate=05-05-2030 07:00:00&endDate=05-05-2030 08:00:00&recursive=0',
    ]);
  },
);

// The second and third rows differ from what was sent in one member each, the fee or the end, and
// that is enough to count as not saved.
test.each([
  [[availability], true],
  [[{ ...availability, fee: 5 }], false],
  [[{ ...availability, endTime: '05-05-2030 07:30:00' }], false],
])(
  'after a lost answer, an availability counts as saved only if the calendar has it as it was sent: %j',
  async (windows, saved) => {
    // The post gets a page instead of JSON, which leaves open whether it was carried out; the
    // calendar read then returns `windows`.
    const requests = fakeServer((url, { method }) => {
      if (method === 'POST') return new Response('<html>Please wait</html>');
      return json(url.includes('checkAvailability') ? { available: true } : windows);
    });
    expect(await save()).toMatchObject({ successSavingAvaiability: saved, errorSavingAvaiability: !saved });
    // Exactly one post is expected, so a lost answer does not lead to a second try.
    expect(requests.filter(({ method }) => method === 'POST')).toMatchObject([{ body }]);
  },
);
