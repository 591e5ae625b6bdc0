import { logoutUserSuccess, setIsLoggedInTrue, setUserRole } from '@/features/accounts/state/sessionActions';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import type { InstantPusherData } from '@/foundation/routes';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, RoomNews } from '@/platform/channels/types';
import type { InstantMemberInfo, PatientRoomStay } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { leaveRoom, patientLeaves } from '../state/leaveRoom';
import { partingRequests } from '../state/partingRequests';
import { checkStay, hearOfStay, heldStay, joinFromRoom, rejoinData } from '../state/patientStay';
import { roomEntry } from '../state/roomEntry';

jest.mock('@/platform/channels', () => ({ channels: { enter: jest.fn(), disconnect: jest.fn() } }));
jest.useFakeTimers();

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const CHANNEL = 'presence-21';
const entry: InstantPusherData = {
  channel_name: CHANNEL,
  problemDes: 'A cough',
  initialStatus: 'pending',
  isNewAppointment: true,
  isPromo: 2,
  promoMeta: '{"promoCode":"WELCOME","platform":1}' as InstantPusherData['promoMeta'],
};
const booked = {
  channelName: CHANNEL,
  problemDetails: 'A cough',
  status: 101,
  decline_reason: null,
  isPayWithPromo: 2,
  promoMeta: entry.promoMeta,
  appointmentId: 900,
} as PatientRoomStay;

const room = { tell: jest.fn(() => true), leave: jest.fn() };
let store: ReturnType<typeof createStore>;
let hear: (news: RoomNews) => void;
let connect: (socketId: string) => Promise<ChannelAuthorisation>;
/** The server's record of the patient's stay, and its answer to a request for admission to the room. */
let record: Partial<PatientRoomStay>;
let answerAdmission: () => Response | Promise<Response>;
let requests: ReturnType<typeof fakeServer>;
/** The other members of the room. */
let members: InstantMemberInfo[];

const stay = () => store.getState().PatientStayReducer;
const sentTo = (path: string) =>
  requests.filter(({ url }) => url.endsWith(path)).map(({ body }) => body as string);
const admissions = () => sentTo('/auth').map((body) => Object.fromEntries(new URLSearchParams(body)));
const event = async (name: string, message: unknown, sender?: object) => {
  hear({ news: 'event', name, message, sender } as RoomNews);
  await wait();
};
/**
 * Connects the patient to the room's channel, for the first time or again, as `channels` does: it asks for the
 * authorisation, then reports that the patient has entered or was refused.
 */
async function joinChannel(socketId = '1.1') {
  const news = connect(socketId).then(
    (): RoomNews => ({ news: 'entered', members }),
    (refusal: unknown): RoomNews => ({ news: 'refused', refusal }),
  );
  await wait();
  hear(await news);
  await wait();
}
async function enterRoom(pusherData = entry) {
  const onEnd = jest.fn();
  store.dispatch({ ...roomEntry.request(pusherData), meta: { onEnd } });
  await wait();
  return onEnd;
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
  jest.mocked(channels.enter).mockImplementation((_, authorise, listener) => {
    connect = authorise;
    hear = listener;
    return room;
  });
  record = booked;
  members = [{ userId: 21, user_type: 'doctor' }];
  answerAdmission = () => json({ auth: 'a', channel_data: '{}' });
  requests = fakeServer((url) =>
    url.endsWith('/auth')
      ? answerAdmission()
      : json(url.endsWith('getPatientData') ? record : { message: 'done' }),
  );
  await sessionToken.set('token');
  await deviceStorage.set('promo', '"WELCOME"');
  store = createStore();
  store.dispatch(setUserRole('ROLE_PATIENT'));
  store.dispatch(patientProfile.success({ id: 11 } as never));
});
afterEach(async () => {
  store.dispatch(logoutUserSuccess());
  await wait();
});

test("a patient's first connection to a room books a place, and reconnecting does not book again", async () => {
  const onEnd = await enterRoom();
  await joinChannel();
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ ok: true }));
  expect(await deviceStorage.get('promo')).toBeNull();
  record = { ...booked, problemDetails: 'A fever', status: 102 };
  await event('reviewStatus', { id: 11, status: 102, appointmentId: 900 });

  await joinChannel('2.2');
  await enterRoom();
  expect(channels.enter).toHaveBeenCalledTimes(1);
  expect(admissions()).toMatchObject([
    {
      id: '11',
      user_type: 'patient',
      problem_details: 'A cough',
      status: 'pending',
      is_new_appointment: 'true',
      appointment_paying_method: '2',
      promoMeta: entry.promoMeta,
    },
    { problem_details: 'A fever', status: '102', is_new_appointment: 'false', promoMeta: entry.promoMeta },
  ]);
});

test('when the answer to a booking is lost, the app finds the place that it made, and books no second one', async () => {
  answerAdmission = () => {
    answerAdmission = () => json({ auth: 'a', channel_data: '{}' });
    return Promise.reject(new TypeError('Failed to fetch'));
  };
  await enterRoom();
  await joinChannel();
  expect(admissions().map((sent) => sent.is_new_appointment)).toEqual(['true', 'false']);
  expect(stay()).toMatchObject({ stage: 'waiting', record: { appointmentId: 900 } });
});

test('an admitted patient has a place even before entering the channel, and keeps it if refused after a restart', async () => {
  const free = { ...entry, promoMeta: '{"promoCode":null,"platform":1}' } as const;
  await enterRoom(free as InstantPusherData);
  await connect('1.1');
  await wait();
  expect(JSON.parse((await deviceStorage.get('isSubbed'))!)).toMatchObject({ channelName: CHANNEL });
  expect(await deviceStorage.get('promo')).toBe('"WELCOME"');

  store = createStore();
  store.dispatch(setUserRole('ROLE_PATIENT'));
  store.dispatch(patientProfile.success({ id: 11 } as never));
  store.dispatch(setIsLoggedInTrue());
  await wait();
  answerAdmission = () => json({ error: 'forbidden' }, 403);
  await enterRoom(rejoinData(booked));
  await joinChannel();
  expect(stay()).toMatchObject({ stage: 'held', record: { appointmentId: 900 } });
});

test('the app enters a second room only after the server has answered about the first, which the patient then leaves', async () => {
  let answer!: (given: Response) => void;
  answerAdmission = () => new Promise((resolve) => (answer = resolve));
  await enterRoom();
  const first = joinChannel();
  await wait();
  await enterRoom({ ...entry, channel_name: 'presence-22' });
  expect(channels.enter).toHaveBeenCalledTimes(1);
  answerAdmission = () => json({ auth: 'a', channel_data: '{}' });
  answer(json({ auth: 'a', channel_data: '{}' }));
  await first;
  await joinChannel();
  expect(stay()).toMatchObject({ stage: 'waiting', record: { channelName: 'presence-22' } });
  expect(sentTo('leaveRoom')).toEqual([expect.stringContaining(CHANNEL)]);
});

test('a patient who signs out while entering a room gives up the place that may still be booked there', async () => {
  await deviceStorage.set('profile', '{"id":11}');
  answerAdmission = () => new Promise(() => {});
  await enterRoom();
  void connect('1.1');
  await wait();
  expect(await partingRequests(store.getState())).toMatchObject([
    { data: { channel_name: CHANNEL, id: 11 } },
  ]);
});

test('a patient who goes back to a room enters it only after the server has answered the request to leave it', async () => {
  await enterRoom();
  await joinChannel();
  let answer: ((given: Response) => void) | undefined;
  const before = answerAdmission;
  requests = fakeServer((url) => {
    if (url.endsWith('/auth')) return before();
    if (url.endsWith('leaveRoom') && !answer) return new Promise((resolve) => (answer = resolve));
    return json(url.endsWith('getPatientData') ? record : {});
  });
  await enterRoom({ ...entry, channel_name: 'presence-22' });
  await joinChannel();
  await enterRoom();
  expect(channels.enter).toHaveBeenCalledTimes(2);
  record = { ...booked, status: 108 };
  answer!(json({ message: 'done' }));
  await wait();
  await joinChannel();
  expect(admissions().at(-1)).toMatchObject({ is_new_appointment: 'true', channel_name: CHANNEL });
});

test('a patient who was called in can join the call when the doctor has left the room, after a restart, and for hours', async () => {
  await enterRoom();
  await joinChannel();
  record = { ...booked, status: 105 };
  await event('joinEncounter', { id: 11, appointmentId: 900 });
  store.dispatch(hearOfStay({ question: null }));
  await event('removed_doctor', CHANNEL);
  await wait(11 * 60_000);
  expect(stay()).toMatchObject({ stage: 'calledIn', question: null });

  store = createStore();
  store.dispatch(setUserRole('ROLE_PATIENT'));
  store.dispatch(setIsLoggedInTrue());
  await wait();
  expect(heldStay(store.getState())).toMatchObject({ appointmentId: 900 });
  record = { ...booked, status: 106 };
  store.dispatch(checkStay());
  await wait();
  expect(heldStay(store.getState())).toMatchObject({ status: 106 });

  store.dispatch(patientProfile.success({ id: 11 } as never));
  // A patient who goes back to the call enters the room's channel again. If refused there, he keeps the call.
  answerAdmission = () => json({ error: 'too_late' }, 409);
  await enterRoom(rejoinData(record as PatientRoomStay));
  await joinChannel();
  expect([stay().stage, jest.mocked(channels.enter).mock.calls.length]).toEqual(['calledIn', 2]);
  jest.setSystemTime(Date.now() + 3 * 3_600_000);
  store.dispatch(checkStay());
  await wait();
  expect(stay().stage).toBe('none');
});

test('a patient whose visit was marked as conducted early stays in the channel, and can be called again', async () => {
  await enterRoom();
  await joinChannel();
  record = { ...booked, status: 106 };
  await event('reviewStatus', { id: 11, status: 106 });
  expect([stay().stage, room.leave.mock.calls.length]).toEqual(['calledIn', 0]);
  await event('joinEncounter', { id: 11, appointmentId: 900 });
  expect(stay().question).toBe('joinEncounter');
});

test('an appointmentCancelled event means a decline whatever its status, and the record gives a missing reason', async () => {
  await enterRoom();
  await joinChannel();
  record = { ...booked, status: 108, decline_reason: 'No' };
  await event('appointmentCancelled', { patientId: 11, status: 108 });
  expect(stay()).toMatchObject({ stage: 'declined', record: { decline_reason: 'No' } });
});

test('a patient declined while the app was closed is told the reason at each start until leaving the room', async () => {
  await deviceStorage.set('isSubbed', JSON.stringify(booked));
  record = { ...booked, status: 103, decline_reason: 'This condition requires emergency care' };
  const told = { stage: 'declined', question: 'ended', record: { decline_reason: record.decline_reason } };
  for (const lookAgain of [false, true]) {
    store = createStore();
    store.dispatch(setUserRole('ROLE_PATIENT'));
    // By then the server itself may have forgotten the stay.
    if (lookAgain) record = {};
    store.dispatch(setIsLoggedInTrue());
    await wait();
    expect(stay()).toMatchObject(told);
  }
  store.dispatch(leaveRoom.request(patientLeaves(booked, 11)));
  await wait();
  expect(await deviceStorage.get('isSubbed')).toBeNull();
});

test('a patient who has not gone back to the room after a restart is still told of the call, and of the end of the stay', async () => {
  for (const stored of [booked, { ...booked, status: 104 }]) {
    await deviceStorage.set('isSubbed', JSON.stringify(stored));
    record = booked;
    store = createStore();
    store.dispatch(setUserRole('ROLE_PATIENT'));
    store.dispatch(setIsLoggedInTrue());
    await wait();
    expect(stay()).toMatchObject({ stage: 'held', question: null });
    record = { ...booked, status: 104 };
    await wait(15_000);
    expect(stay()).toMatchObject({ stage: 'held', question: 'joinEncounter' });
    store.dispatch(hearOfStay({ question: null }));
    await wait(30_000);
    expect(stay().question).toBeNull();
    record = { ...booked, status: 108 };
    await wait(15_000);
    expect(stay()).toMatchObject({ stage: 'closed', question: 'ended' });
  }
});

test('a patient who goes back to a place that the server no longer knows is told so', async () => {
  await deviceStorage.set('isSubbed', JSON.stringify(booked));
  store.dispatch(setIsLoggedInTrue());
  await wait();
  record = {};
  const onEnd = await enterRoom(rejoinData(booked));
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ ok: false }));
  expect(stay().stage).toBe('none');
});

test('a place that the server forgets for a moment is found again', async () => {
  await deviceStorage.set('isSubbed', JSON.stringify(booked));
  const today = { content: [{ doctor: { id: 21 }, status: 101 }], totalElements: 1 };
  requests = fakeServer((url) => json(url.endsWith('getPatientData') ? record : today));
  record = {};
  store.dispatch(setIsLoggedInTrue());
  await wait();
  expect(heldStay(store.getState())).toBeUndefined();
  record = booked;
  store.dispatch(checkStay());
  await wait();
  expect(heldStay(store.getState())).toMatchObject({ appointmentId: 900 });
});

test.each<[string, unknown]>([
  ['no record', null],
  ['the record of another room', { ...booked, channelName: 'presence-22', status: 103 }],
  [
    'a status that is text, and empty members',
    { ...booked, channelName: null, problemDetails: null, status: '101' },
  ],
])('a patient in line keeps the place when the server answers with %s', async (_, said) => {
  await enterRoom();
  await joinChannel();
  record = said as typeof record;
  store.dispatch(checkStay());
  await wait();
  const { decline_reason, ...known } = booked;
  expect(heldStay(store.getState())).toMatchObject(known);
});

test('a patient who is refused reads the reason, and keeps the promotion code', async () => {
  answerAdmission = () => json({ error: 'no_credit', message: 'Too little credit' }, 402);
  const onEnd = await enterRoom();
  await joinChannel();
  expect(onEnd).toHaveBeenCalledWith({
    ok: false,
    failure: expect.objectContaining({ response: expect.objectContaining({ status: 402 }) }),
  });
  expect([stay().stage, room.leave.mock.calls.length]).toEqual(['none', 1]);
  expect([await deviceStorage.get('promo'), await deviceStorage.get('isSubbed')]).toEqual([
    '"WELCOME"',
    null,
  ]);
});

test('entering a second room gives up the place in the first, unless the second refuses the patient', async () => {
  await enterRoom();
  await joinChannel();
  const second = { ...entry, channel_name: 'presence-22' } as const;
  answerAdmission = () => json({ error: 'too_late' }, 409);
  await enterRoom(second);
  await joinChannel();
  answerAdmission = () => json({ auth: 'a', channel_data: '{}' });
  await joinChannel();
  expect(stay()).toMatchObject({ stage: 'waiting', record: { channelName: CHANNEL } });

  await enterRoom(second);
  await joinChannel();
  expect(stay()).toMatchObject({ stage: 'waiting' });
  expect(sentTo('leaveRoom').map((body) => JSON.parse(body))).toMatchObject([
    { channel_name: CHANNEL, id: 11, user_type: 'patient', appointmentId: 900, status: 'declined' },
  ]);
});

test("only events about the patient or from the doctor count, and the doctor's absence is reported after ten minutes", async () => {
  await enterRoom();
  await joinChannel();
  await event('yourNumber', { id: 11, myNumber: 3 });
  await event('yourNumber', { id: 12, myNumber: 1 });
  await event('joinEncounter', { id: 12, appointmentId: 901 });
  await event('appointmentCancelled', { patientId: 12, status: 103, declineReason: 'No' });
  await event('reviewStatus', null);
  expect(stay()).toMatchObject({ stage: 'waiting', myNumber: 3, question: null });

  await event('removed_doctor', CHANNEL);
  await event('client-added_member', CHANNEL, { userId: 21, user_type: 'patient' });
  expect(stay().isDoctorAway).toBe(true);
  await event('client-added_member', CHANNEL, { userId: 21, user_type: 'doctor' });
  expect(stay().isDoctorAway).toBe(false);

  // A doctor who is away for ten minutes counts as gone, even if the patient reconnects meanwhile.
  await event('removed_doctor', CHANNEL);
  await wait(5 * 60_000);
  members = [];
  await joinChannel('2.2');
  await wait(4 * 60_000);
  expect(stay().question).toBeNull();
  await wait(60_000);
  expect(stay().question).toBe('ended');
});

test("the patient joins the newest record's appointment, and tells the room nothing but its id", async () => {
  await enterRoom();
  await joinChannel();
  record = { ...booked, status: 104, appointmentId: 902 };
  // The event that calls the patient in may be lost. Then the record tells of the call.
  store.dispatch(checkStay());
  await wait();
  expect(stay().question).toBe('joinEncounter');
  store.dispatch(hearOfStay({ question: null }));
  await event('joinEncounter', { id: 11, appointmentId: 901 });
  expect(stay()).toMatchObject({
    stage: 'calledIn',
    question: 'joinEncounter',
    record: { appointmentId: 902 },
  });
  store.dispatch(joinFromRoom());
  expect(room.tell).toHaveBeenLastCalledWith('client-patient_joined_encounter', { appointmentId: 902 });
});

test('a patient keeps the stay if the request to leave fails; if it succeeds, store and phone forget the stay', async () => {
  await enterRoom();
  await joinChannel();
  const answer = answerAdmission;
  requests = fakeServer((url) => (url.endsWith('leaveRoom') ? json({}, 500) : answer()));
  store.dispatch(leaveRoom.request(patientLeaves(booked, 11)));
  await wait();
  expect(heldStay(store.getState())).toMatchObject({ appointmentId: 900 });
  expect(JSON.parse((await deviceStorage.get('isSubbed'))!)).toMatchObject({ appointmentId: 900 });

  fakeServer(() => json({ message: 'done' }));
  store.dispatch(leaveRoom.request(patientLeaves(booked, 11)));
  await wait();
  expect(room.tell).toHaveBeenLastCalledWith('client-removed_patient', 'Removed');
  expect([stay().stage, room.leave.mock.calls.length]).toEqual(['none', 1]);
  expect(await deviceStorage.get('isSubbed')).toBeNull();
});
