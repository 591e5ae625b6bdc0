/*
 * Sends the doctor's actions through a real store to a fake server, then checks the requests made
 * and whether each action counts as successful. `sent` dispatches an action and gives back an
 * object whose `ok` is read after `settle`. The first table fixes the path and body of each
 * action; the others cover a lost or refused answer, where the appointment's record decides the
 * outcome.
 */
import { sessionToken } from '@/foundation/storage/sessionToken';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import {
  approveAppointment,
  declineAppointment,
  notConductedAppointment,
  referAppointment,
  updateDoctorCallPatientStatus,
} from '../state/doctorActions';

const appointmentId = 7;
/**
 * Quotes, a line break and Arabic letters would all show if the reason were encoded as JSON; the
 * table expects it as plain text.
 */
const reason = 'قلت "لا"\nsorry';
const referral = referAppointment.request({ appointmentId, data: { doctorIds: [3, 1] } });

// The token is stored before each test, so that the requests are made as by a signed-in user.
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

// Each row holds an action, the address after `/api/appointment/`, and the body. Approval and
// refusal differ in the last digit, `7/1` and `7/2`. An empty `type` must still appear as `type=`,
// and a status of 0 as `type=0`, so neither may be dropped for being falsy.
test.each([
  [approveAppointment.request({ appointmentId }), 'doctor/update/7/1', ''],
  [declineAppointment.request({ appointmentId, reason }), 'doctor/update/7/2', reason],
  [referral, 'doctor/refer/7', '{"doctorIds":[3,1]}'],
  [
    notConductedAppointment.request({ appointmentId, type: '', otherNotConductedReason: reason }),
    'unsuccessfully/conducted/7?type=',
    reason,
  ],
  [
    updateDoctorCallPatientStatus.request({ appointmentId, type: 0 }),
    'doctor/callStatus/7?type=0',
    undefined,
  ],
])('%j is sent as the server wants it, and an empty answer counts as success', async (action, path, body) => {
  // A new response is built for each request, since a body can be read just once.
  const requests = fakeServer(() => new Response(''));
  const store = createStore();
  const request = sent(store, action);
  await settle();
  expect(requests[0]).toMatchObject({
    method: 'PUT',
    url: expect.stringContaining('/api/appointment/'),
    body,
  });
  // Comparing the whole rest of the address also catches a surplus parameter, which the check for
  // a contained string lets through.
  expect(requests[0]?.url.split('/api/appointment/')[1]).toBe(path);
  expect(request.ok).toBe(true);
});

/**
 * `fetch` rejects with a `TypeError` when no answer arrives, as opposed to a refusal, which is an
 * answer with status 400.
 */
const silence = () => Promise.reject(new TypeError('Failed to fetch'));
const refusal = () => json({ error: 'wrong_status', message: 'Not as it stands' }, 400);

// The record's status decides, not the kind of failure: with 4 in the record the referral
// succeeded, with 0 it did not, whether the answer was lost or a refusal.
test.each([
  ['unanswered', silence, 4, true],
  ['unanswered', silence, 0, false],
  ['refused, since another phone has referred', refusal, 4, true],
  ['refused', refusal, 0, false],
])(
  'a referral is sent once; if it is %s, the status shows whether it succeeded',
  async (_, answer, status, succeeded) => {
    const requests = fakeServer((_, { method }) =>
      method === 'PUT' ? answer() : json({ appointmentId, status }),
    );
    const store = createStore();
    const request = sent(store, referral);
    // Dispatched again while the first is still under way; the count of one PUT below shows that
    // the repeat is dropped.
    store.dispatch(referral);
    await settle();
    expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
    expect(request.ok).toBe(succeeded);
  },
);

// The status asked for is 2, so a record holding 2 proves that the lost request arrived, and null
// proves nothing was saved.
test.each([
  [2, true],
  [null, false],
])(
  'after a lost answer, a call status counts as saved if the record has it: %j, %s',
  async (stored, succeeded) => {
    fakeServer((_, { method }) =>
      method === 'PUT' ? silence() : json({ appointmentId, doctorCallStatus: stored }),
    );
    const request = sent(createStore(), updateDoctorCallPatientStatus.request({ appointmentId, type: 2 }));
    await settle();
    expect(request.ok).toBe(succeeded);
  },
);
