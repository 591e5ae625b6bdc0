import { sessionToken } from '@/foundation/storage/sessionToken';
import * as actions from '@/store/actions';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';

const appointmentId = 7;
const reason = 'قلت "لا"\nsorry';
const referral = actions.referAppointmentAction({ appointmentId, data: { doctorIds: [3, 1] } });

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
});

test.each([
  [actions.approveAppointmentAction({ appointmentId }), 'doctor/update/7/1', ''],
  [actions.declineAppointmentAction({ appointmentId, reason }), 'doctor/update/7/2', reason],
  [referral, 'doctor/refer/7', '{"doctorIds":[3,1]}'],
  [
    actions.notConductedAppointmentAction({ appointmentId, type: '', otherNotConductedReason: reason }),
    'unsuccessfully/conducted/7?type=',
    reason,
  ],
  [
    actions.updateDoctorCallPatientStatusAction({ appointmentId, type: 0 }),
    'doctor/callStatus/7?type=0',
    undefined,
  ],
])('%j goes out as the server wants it, and an empty answer is a yes', async (action, path, body) => {
  const requests = fakeServer(() => new Response(''));
  const store = createStore();
  store.dispatch(action);
  await settle();
  expect(requests[0]).toMatchObject({
    method: 'PUT',
    url: expect.stringContaining('/api/appointment/'),
    body,
  });
  expect(requests[0]?.url.split('/api/appointment/')[1]).toBe(path);
  const raised = Object.entries(store.getState().AppointmentStatusChangeReducer).filter(
    ([, value]) => value === true,
  );
  expect(raised).toEqual([[expect.stringMatching(/^success/), true]]);
});

test.each([
  [4, true],
  [0, false],
])(
  'a referral is sent once, and when its answer is lost the status %i decides',
  async (status, succeeded) => {
    const requests = fakeServer((_, { method }) =>
      method === 'PUT' ? Promise.reject(new TypeError('Failed to fetch')) : json({ appointmentId, status }),
    );
    const store = createStore();
    store.dispatch(referral);
    store.dispatch(referral);
    await settle();
    expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
    expect(store.getState().AppointmentStatusChangeReducer.successReferAppointment).toBe(succeeded);
  },
);
