/*
 * Checks that approving an appointment opens a chat channel between patient and doctor, and
 * reports its address to the server. The chat platform is mocked and the server is fake, while the
 * store is real. `approve` runs the whole course and returns the reported addresses and the chat's
 * progress.
 */
import { chatSignIn } from '@/features/chat/state/chatSignIn';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { chat } from '@/platform/chat';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { settle } from '@/testing/settle';
import { approveAppointment } from '../state/doctorActions';

// Jest moves this call above the imports, so the factory builds what it needs inside itself. The
// two `jest.fn` methods are the ones that the tests inspect or make fail.
jest.mock('@/platform/chat', () => {
  const channel = async () => ({ url: 'channel' });
  const methods = { createChannel: jest.fn(channel), invite: channel, setMetadata: jest.fn(channel) };
  return { chat: { ...methods, setAutoAccept: async () => {}, listen: () => () => {} } };
});

/**
 * The ids of person and user differ, 21 and 201, so a channel opened with the wrong kind would be
 * noticed.
 */
const doctor = { id: 21, firstName: 'Omar', lastName: 'Ali', user: { id: 201 } };
const patient = { id: 11, firstName: 'Amal', lastName: null, user: { id: 101 } };

/** Approves an appointment that is not in the store, as when another one has been opened since. */
async function approve(record: object) {
  jest.spyOn(console, 'warn').mockImplementation();
  // Forgets the calls of earlier tests but keeps the implementation; otherwise the check for no
  // call could fail on an old one.
  jest.mocked(chat.createChannel).mockClear();
  await sessionToken.set('token');
  // Every request gets this same record, the approval as well as any later read.
  const requests = fakeServer(() => json({ appointmentId: 7, doctor, ...record }));
  const store = createStore();
  // Signs the chat in as user 201, the doctor, before the approval is sent.
  store.dispatch(chatSignIn.success({ userId: '201', nickname: 'Omar', imageUrl: null }));
  store.dispatch(approveAppointment.request({ appointmentId: 7 }));
  await settle();
  const addresses = requests.filter(({ url }) => url.endsWith('channelURL?appointmentId=7'));
  return {
    addresses: addresses.map(({ body }) => body),
    progress: store.getState().appointmentChatsReducer[7],
  };
}

test('an approval opens a channel named after patient and doctor, and sends the server its address', async () => {
  // An undefined progress means that nothing is left recorded for the appointment. In the title,
  // the patient's missing last name leaves no trace.
  expect(await approve({ patient })).toEqual({ addresses: ['channel'], progress: undefined });
  expect(chat.createChannel).toHaveBeenCalledWith(['101', '201'], true, 'Amal - Omar Ali');
});

// No patient, a patient without an id, and one without a user all end quietly: no channel, no
// address, and no failure recorded.
test.each([null, { ...patient, id: null }, { ...patient, user: null }])(
  'an approval opens no channel for the patient %j',
  async (nobody) => {
    expect(await approve({ patient: nobody })).toEqual({ addresses: [], progress: undefined });
    expect(chat.createChannel).not.toHaveBeenCalled();
  },
);

test('a channel whose metadata could not be set does not count as the chat of the appointment', async () => {
  // The rejection applies to one call. The channel itself is created, but its address is not sent,
  // and the progress reads "failed".
  jest.mocked(chat.setMetadata).mockRejectedValueOnce(new Error('offline'));
  expect(await approve({ patient })).toEqual({ addresses: [], progress: 'failed' });
});
