import { logoutUserSuccess, setUserRole } from '@/features/accounts/state/sessionActions';
import { convertToUTC } from '@/foundation/format/dates';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { addHost, toastOf } from '@/foundation/toast/toastState';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, RoomNews } from '@/platform/channels/types';
import type { ChannelUserAppointment, InstantChangeStatusRequest } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { doctorRoomOpened, nextPatientAsked, nextPatientStep } from '../state/doctorRoom';
import type { RoomRecord } from '../state/doctorRoomRecord';
import { doctorRoomRecord } from '../state/doctorRoomRecord';
import {
  availabilityChange,
  declineAll,
  encounterStart,
  patientQuestion,
  patientStatusChange,
} from '../state/roomWrites';
import { patientCount } from '../state/waitingLine';

jest.mock('@/platform/channels', () => ({ channels: { enter: jest.fn(), disconnect: jest.fn() } }));
jest.useFakeTimers({ now: new Date('2026-05-06T10:00:00Z') });

const HOUR = 3_600_000;
const channel_name = 'presence-21';
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const inHours = (hours: number) => convertToUTC(new Date(Date.now() + hours * HOUR));
const patient = (user_id: number, status = 102) =>
  ({ user_id, status, problem_details: '', patient: { id: user_id - 90 } }) as ChannelUserAppointment;

const connection = { tell: jest.fn(() => true), leave: jest.fn() };
let store: ReturnType<typeof createStore>;
let hear: (news: RoomNews) => void;
let connect: (socketId: string) => Promise<ChannelAuthorisation>;
/** What the server holds, and how it answers a change. */
let record: RoomRecord;
let waiting: number;
let inLine: number[];
let answer: (change: InstantChangeStatusRequest) => object | Promise<Response>;
let requests: ReturnType<typeof fakeServer>;

const room = () => store.getState().DoctorRoomReducer;
const changes = () =>
  requests
    .filter(({ url }) => url.endsWith('/changeStatus'))
    .map(({ body }) => JSON.parse(body as string) as InstantChangeStatusRequest);
const events = () => changes().map(({ event_name, userId }) => [event_name, userId]);
async function send(action: Parameters<typeof store.dispatch>[0]) {
  store.dispatch(action);
  await wait();
}
async function told(news: RoomNews) {
  hear(news);
  await wait();
}
const event = (name: string, message?: unknown, sender?: object) =>
  told({ news: 'event', name, message, sender } as RoomNews);
const change = (event_name: InstantChangeStatusRequest['event_name'], userId?: number) =>
  send(patientStatusChange.request({ changeStatus: { channel_name, event_name, userId } }));
const readRecord = () => send(doctorRoomRecord.request());
function reads(read: RoomRecord) {
  record = read;
  return readRecord();
}

async function open(hours = 2) {
  await send(doctorRoomOpened({ channel_name, roomEndTime: inHours(hours), fee: 20 }));
  record = { channel_name, roomEndTime: inHours(hours) };
  await told({ news: 'entered', members: [] });
}
function startApp() {
  store = createStore();
  store.dispatch(setUserRole('ROLE_DOCTOR'));
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  jest.mocked(channels.enter).mockImplementation((_, authorise, listener) => {
    connect = authorise;
    hear = listener;
    return connection;
  });
  record = { channel_name: null };
  waiting = 0;
  inLine = [];
  answer = () => ({});
  requests = fakeServer(async (url, { body }) => {
    if (url.endsWith('/getInstantDoctor')) return json(record);
    if (url.includes('/getPatientsCount')) return json(waiting);
    if (url.includes('/getListOfAllPatients')) return json(inLine.map((user_id) => ({ user_id })));
    if (!url.endsWith('/changeStatus')) return json({ appointmentId: 900 });
    const answered = await answer(JSON.parse(body as string));
    return answered instanceof Response ? answered : json(answered);
  });
  await sessionToken.set('token');
  startApp();
});
afterEach(async () => {
  await send(logoutUserSuccess());
  for (const key of ['isSubbed', 'channelUserAppointment'] as const) await deviceStorage.remove(key);
});

test("a refresh keeps the room's patient, fee and end, and the next room starts without that patient", async () => {
  await open();
  const end = room().terms?.roomEndTime;
  answer = () => patient(101);
  await change('reviewStatus');
  await send(encounterStart.success({ appointmentId: 900 }));
  record = { channel_name, patientId: null };
  await readRecord();
  expect(room()).toMatchObject({ patient: { user_id: 101 }, terms: { fee: 20, roomEndTime: end } });

  record = { channel_name: null };
  await readRecord();
  expect([room().stage, connection.leave.mock.calls.length]).toEqual(['closed', 1]);
  expect(await deviceStorage.get('isSubbed')).toBeNull();
  answer = () => ({});
  await open(3);
  expect(room()).toMatchObject({ stage: 'open', patient: null, appointmentId: null });
});

test.each([
  ['news that cannot be read', 'open', () => event('bookAndJoin')],
  ['a record that names no channel', 'closed', () => reads({})],
])('after %s the room is %s', async (_, stage, happens) => {
  jest.spyOn(console, 'error').mockImplementation();
  await open();
  await happens();
  expect(room().stage).toBe(stage);
});

test('a room stays open past its end until its record, which is then read on any page, shows no room', async () => {
  await open(1);
  await wait(HOUR + 30_000);
  expect(room().stage).toBe('open');
  record = { channel_name: null };
  await wait(60_000);
  expect([room().stage, connection.leave.mock.calls.length]).toEqual(['closed', 1]);
});

test('an answer that names nobody keeps the current patient, and a late one neither holds up the next nor brings back a declined one', async () => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  answer = () => ({});
  await change('fetchUsers');
  await change('appointmentCancelled', 102);
  // An answer about the previous patient may arrive after the next one was called.
  answer = () => patient(100, 104);
  await send(patientQuestion.request({ channel_name, userId: 100 }));
  expect(room().patient?.user_id).toBe(101);

  // The doctor declines the patient before the app's question about the current patient is answered.
  let answerLate: ((late: Response) => void) | undefined;
  answer = ({ event_name }) =>
    event_name === 'fetchUsers' ? new Promise<Response>((resolve) => (answerLate ??= resolve)) : patient(102);
  await send(patientQuestion.request({ channel_name }));
  await change('appointmentCancelled', 101);
  expect(room().patient?.user_id).toBe(102);
  answerLate!(json(patient(101)));
  await wait();
  expect(room().patient?.user_id).toBe(102);
});

async function answerWithNobody() {
  answer = () => ({});
  await told({ news: 'entered', members: [] });
}

async function goToAnotherDoctor() {
  let status = 102;
  answer = () => patient(101, status);
  await told({ news: 'memberRemoved', member: { userId: 11, user_type: 'patient' } });
  expect(room().patient?.user_id).toBe(101);
  status = 108;
  await wait(10_000);
}

/** Declines the patient, and loses the answer. `left` is what the server then says of the patient. */
async function declineWithoutAnswer(left: object = patient(101, 103)) {
  answer = ({ event_name }) =>
    event_name === 'appointmentCancelled'
      ? Promise.reject(new TypeError('Failed to fetch'))
      : event_name === 'fetchLostAppointment'
        ? left
        : {};
  await change('appointmentCancelled', 101);
}

/** The decline is refused, since the patient has left. The next patient is called all the same. */
async function declineTooLate() {
  await change('appointmentCancelled', 101);
  expect(events().at(-1)).toEqual(['reviewStatus', undefined]);
}

/** The decline is refused, as for an overlong reason, while the patient is still there. */
function declineAndBeRefused() {
  const others = answer;
  answer = (asked) => (asked.event_name === 'fetchLostAppointment' ? patient(101) : others(asked));
  return change('appointmentCancelled', 101);
}

test.each([
  [
    'is no longer current after leaving',
    () => event('client-removed_patient', 'Removed', { userId: 11, user_type: 'patient' }),
    null,
  ],
  [
    'stays current when another patient leaves',
    () => event('client-removed_patient', 'Removed', { userId: 12 }),
    101,
  ],
  ['is no longer current after going on to another doctor', goToAnotherDoctor, null],
  [
    'is no longer current after leaving while the doctor had no connection',
    () => told({ news: 'entered', members: [] }),
    null,
  ],
  ['stays current when the server names no patient', answerWithNobody, 101],
  ['is no longer current when a decline is refused because the patient has left', declineTooLate, null],
  ['stays current when a decline is refused for another reason', declineAndBeRefused, 101],
  ['is no longer current after a decline whose answer was lost', () => declineWithoutAnswer(), null],
  ['is no longer current after the event that nobody waits', () => event('No_User_InChannel', '21'), null],
  ['stays current when nobody waits for another doctor', () => event('No_User_InChannel', 22), 101],
])('a patient in review %s', async (_, happens, left) => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  answer = ({ event_name }) =>
    event_name === 'appointmentCancelled'
      ? Promise.resolve(json({ error: 'wrong_status' }, 409))
      : event_name === 'fetchLostAppointment'
        ? patient(101, 108)
        : {};
  await happens();
  expect(room().patient?.user_id ?? null).toBe(left);
});

test.each([
  ['says that the patient was declined', patient(101, 103), [], 'reviewStatus'],
  ['no longer knows the patient', {}, [], 'reviewStatus'],
  ['still has the patient in review', patient(101), [], 'fetchLostAppointment'],
  ['has the patient back in line', {}, [101], 'fetchLostAppointment'],
])(
  'after a decline without an answer, the next patient is called only if the declined one is gone: the server %s',
  async (_, left, stillWaiting, next) => {
    await open();
    answer = () => patient(101);
    await change('reviewStatus');
    inLine = stillWaiting;
    await declineWithoutAnswer(left);
    expect(events().at(-1)?.[0]).toBe(next);
  },
);

test('a doctor who declines all declines the patient in review too, for the same reason', async () => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  answer = () => ({});
  // The page still shows the number of patients from before the decline.
  await send(patientCount.success(3));
  const changeStatus = {
    channel_name,
    event_name: 'appointmentCancelled',
    status: 'declined',
    cancel_reason: 'Away',
  } as const;
  await send(declineAll.request({ changeStatus }));
  expect(changes().slice(-2)).toEqual([
    { ...changeStatus, userId: 101, endTime: inHours(0) },
    { channel_name, event_name: 'reviewStatus' },
  ]);
  expect(room().patient).toBeNull();
});

test('the doctor sees a patient called on another phone, and an empty answer does not mean that nobody waits', async () => {
  await open();
  answer = () => patient(102);
  await reads({ ...record, patientId: 102 });
  expect(room().patient?.user_id).toBe(102);
  answer = () => ({});
  waiting = 3;
  await change('reviewStatus');
  expect([room().notice, events().slice(-2)]).toEqual([
    null,
    [
      ['fetchUsers', undefined],
      ['fetchLostAppointment', 102],
    ],
  ]);
});

test('the app asks who the current patient is after a patient has left, but not when a room is opened', async () => {
  await open();
  expect(events()).toEqual([]);
  await told({ news: 'memberRemoved', member: { userId: 12, user_type: 'patient' } });
  expect(events()).toEqual([['fetchUsers', undefined]]);
});

test('a call that the server has started opens for the doctor, and its patient counts as seen', async () => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  await event('bookAndJoin', { appointmentId: 900 });
  expect(room()).toMatchObject({ callToOpen: 900, appointmentId: 900 });
  expect(nextPatientStep(room(), 1)).toBe('call');
});

test('when the server wants the previous patient dealt with first, "Next Patient" asks the server about that once', async () => {
  await open();
  answer = ({ event_name }) => patient(event_name === 'reviewStatus' ? 102 : 101);
  await change('fetchUsers');
  await change('reviewStatus');
  await reads({ ...record, dealWithPrevious: true });
  expect(room().prevAppointment).toBe(101);
  expect([nextPatientStep(room(), 0), nextPatientStep(room(), 1)]).toEqual(['decide', 'recover']);
  await send(nextPatientAsked('recover'));
  expect(nextPatientStep(room(), 1)).toBe('decide');
  expect(JSON.parse((await deviceStorage.get('isSubbed'))!)).toMatchObject({
    ...record,
    patientId: 102,
    prevAppointment: 101,
    dealWithPrevious: false,
  });
});

test('a patient whose consultation has begun on another phone cannot be declined, and the next one can be called', async () => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  answer = ({ event_name }) =>
    event_name === 'appointmentCancelled'
      ? Promise.resolve(json({ error: 'wrong_status' }, 409))
      : patient(101, 104);
  await change('appointmentCancelled', 101);
  expect(nextPatientStep(room(), 1)).toBe('call');
});

test('"Next Patient" calls a patient, asks for a decision about the current one first, or says that nobody waits', async () => {
  await open();
  const step = (count: number) => nextPatientStep(room(), count);
  expect([step(0), step(1)]).toEqual(['nobody', 'call']);
  answer = () => patient(101);
  await change('reviewStatus');
  expect([step(0), step(1)]).toEqual(['decide', 'decide']);
  const encounter = { channel_name, event_name: 'joinEncounter', userId: 101 } as const;
  await send(encounterStart.request({ encounter }));
  expect([step(0), step(1)]).toEqual(['nobody', 'call']);
});

test('a room stays open when the network fails while the doctor reconnects, and closes when the server refuses', async () => {
  await open();
  const giveUp = async () =>
    told({ news: 'refused', refusal: await connect('1.1').catch((refusal) => refusal) });
  const { fetch } = globalThis;
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await told({ news: 'connection', isOpen: false });
  await giveUp();
  await wait(5000);
  expect([room().stage, jest.mocked(channels.enter).mock.calls.length]).toEqual(['lost', 2]);
  globalThis.fetch = async () => json({ error: 'forbidden' }, 403);
  addHost('page', true);
  await wait(2 * HOUR);
  await giveUp();
  // The room has ended meanwhile, so the refusal is no failure.
  expect([room().stage, toastOf('page')?.type]).toEqual(['closed', 'warning']);
  globalThis.fetch = fetch;
});

test('when a switch of availability has no answer, the server is told again what the page shows', async () => {
  await open();
  const { fetch } = globalThis;
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await send(
    availabilityChange.request({ changeAvailabilityStatusData: { channel_name, availabilityStatus: 0 } }),
  );
  globalThis.fetch = fetch;
  expect(room().isOnline).toBe(true);
  await wait(5000);
  const switches = requests.filter(({ url }) => url.endsWith('/changeAvailabilityStatus'));
  expect(switches.map(({ body }) => JSON.parse(body as string))).toEqual([
    { channel_name, availabilityStatus: 1 },
  ]);
});

test('after a restart the doctor is back in the room with its patient, but never with a patient of an earlier room', async () => {
  await open();
  answer = () => patient(101);
  await change('reviewStatus');
  answer = () => ({});
  for (const [end, kept] of [
    [record.roomEndTime, 101],
    [inHours(5), undefined],
  ] as const) {
    startApp();
    // This record names no fee, so the room is entered with the one that it was opened for.
    record = { channel_name, roomEndTime: end };
    await readRecord();
    expect([room().stage, room().patient?.user_id]).toEqual(['connecting', kept]);
    if (kept) expect(room().terms?.fee).toBe(20);
  }
});
