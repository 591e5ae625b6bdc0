import { correctClock } from '@/foundation/clock';
import { convertToUTC } from '@/foundation/format/dates';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { device } from '@/platform/device';
import type { BookAppointmentData, DoctorDTO } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { lastLook } from '../state/lastLook';
import type { BookAppointmentRequest } from '../state/types';

const byVideo = {
  clinic: {},
  doctorId: 21,
  startTime: '05-01-2027 08:00:00',
  problemDetails: 'A cough',
} as BookAppointmentData;
const byMessages = { ...byVideo, startTime: null, chatOnly: true };
const atClinic = { ...byVideo, clinic: { id: 2 } };
/** The request of a wizard in which the patient has written no health record. */
const request = {
  data: byVideo,
  genericData: null,
  payNow: true,
  appointmentPayingMethod: 1,
  promoCode: '',
} as const;
/** The least that the list of appointments may say of a booking. */
const named = { appointmentId: 9, doctor: { id: 21 }, status: 0, startTime: byVideo.startTime };
const booked = {
  ...named,
  problemDetails: byVideo.problemDetails,
  chatOnly: false,
  createdAt: convertToUTC(new Date()),
};
const doctor = { id: 21, recentAvailability: '{"onlineAvailabilities":{"minFee":"5"}}' } as DoctorDTO;
const HOUR = 3_600_000;
const silence = () => Promise.reject(new TypeError('Failed to fetch'));
type Answer = () => Response | Promise<Response>;

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await sessionToken.set('token');
  await deviceStorage.set('promo', '"WELCOME"');
});

/** The server lists `appointments` once the booking is sent, and `before` until then. */
async function book(
  asked: BookAppointmentRequest,
  post: Answer,
  appointments: Answer = () => json([]),
  before = silence as Answer,
) {
  let list = before;
  const requests = fakeServer((url, { method }) => {
    if (method !== 'POST') return url.endsWith('/patient/view/') ? list() : json({ user: {} });
    list = appointments;
    return post();
  });
  const store = createStore();
  const booking = sent(store, bookAppointment.request(asked));
  await settle();
  return {
    ...booking,
    queries: requests.filter(({ method }) => method === 'POST').map(({ url }) => url.split('?')[1]),
    doctorsAreOld: store.getState().AppointmentBookingReducer.allDoctorsProgress.outdated === 'due',
    balancesAreOld: store.getState().PatientProfileReducer.patientProfileProgress.outdated === 'due',
    codeIsUsed: (await deviceStorage.get('promo')) === null,
  };
}

test.each([
  [request, 'isPublic=false&appointmentPayingMethod=1'],
  [
    {
      ...request,
      data: atClinic,
      appointmentPayingMethod: 0,
      promoCode: 'A&b=1',
    } as const,
    `isPublic=false&clinicId=2&appointmentPayingMethod=0&promoCode=A%26b%3D1&platform=${device.platformCode}`,
  ],
])(
  'a booking sends its paying method and promo code, has the balances read again, and forgets the code (%#)',
  async (asked, query) => {
    expect(await book(asked, () => json(booked))).toMatchObject({
      ok: true,
      data: { unsavedRecords: [] },
      queries: [query],
      balancesAreOld: true,
      codeIsUsed: true,
    });
  },
);

test("a refused booking fails at once, keeps the stored code, and has the doctors' free slots read again", async () => {
  const outcome = await book(
    request,
    () => json({ error: 'taken' }, 409),
    () => json([booked]),
  );
  expect(outcome).toMatchObject({ failure: { response: { status: 409 } }, doctorsAreOld: true });
  expect(await deviceStorage.get('promo')).not.toBeNull();
});

test.each([
  ['its slot', byVideo, silence, {}, true],
  ['its slot (a gateway has answered)', byVideo, () => json({}, 504), {}, true],
  ['its slot (a web page was the answer)', byVideo, () => new Response('<html>'), {}, true],
  [
    'another slot (an empty record was the answer)',
    byVideo,
    () => json({}),
    { startTime: '05-01-2027 08:30:00' },
    false,
  ],
  ['its slot, cancelled earlier', byVideo, silence, { status: 3 }, false],
  ['another slot', byVideo, silence, { startTime: '05-01-2027 08:30:00' }, false],
  ['another doctor', byVideo, silence, { doctor: { id: 22 } }, false],
  ['its time and clinic', atClinic, silence, { clinic: { id: 2 } }, true],
  ['its time and no clinic named', atClinic, silence, { clinic: null }, true],
  ['its time at another clinic', atClinic, silence, { clinic: { id: 5 } }, false],
  ['its words', byMessages, silence, { chatOnly: true }, true],
  ['its words and no date', byMessages, silence, { chatOnly: true, createdAt: undefined }, true],
  ['other words', byMessages, silence, { chatOnly: true, problemDetails: 'A rash' }, false],
  [
    'its words, from last year',
    byMessages,
    silence,
    { chatOnly: true, createdAt: '01-01-2020 08:00:00' },
    false,
  ],
])(
  'after a lost answer, a listed visit counts as booked only if it can be the one that was asked for: one with %s',
  async (_, data, post, change, isBooked) => {
    const outcome = await book({ ...request, data }, post, () => json([{ ...booked, ...change }]));
    expect(outcome.queries).toHaveLength(1);
    expect(outcome).toMatchObject(
      isBooked
        ? { data: { appointmentId: 9 }, balancesAreOld: true, codeIsUsed: true }
        : { failure: { inDoubt: true }, balancesAreOld: true, codeIsUsed: false },
    );
  },
);

/**
 * Sends two bookings, the first of which gets no answer, and gives the outcome of the second. `late` is the
 * first one's appointment: it is listed only after the second booking, which then gets no answer either.
 */
async function bookAfterLost(first: BookAppointmentData, second: BookAppointmentData, late?: object) {
  const store = createStore();
  let post = silence as Answer;
  let listed: object[] = [];
  fakeServer((_, { method }) => (method === 'POST' ? post() : json(listed)));
  store.dispatch(bookAppointment.request({ ...request, data: first }));
  await settle();
  post = () => {
    if (!late) return json({ appointmentId: 9 });
    listed = [late];
    return silence();
  };
  const booking = sent(store, bookAppointment.request({ ...request, data: second }));
  await settle();
  return booking.data;
}

/** Two bookings that get no answer, and are both found when the phone has a connection again, an hour later. */
async function bookTwoUnheard() {
  const store = createStore();
  const bookWith = (change: object) => {
    const booking = sent(store, bookAppointment.request({ ...request, ...change }));
    return settle().then(() => booking.data);
  };
  fakeServer((_, { method }) => (method === 'POST' ? silence() : json([])));
  await bookWith({});
  let isOffline = false;
  fakeServer((_, { method }) => {
    isOffline ||= method === 'POST';
    return isOffline ? silence() : json([]);
  });
  await bookWith({ data: { ...byVideo, ...nextHour } });
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + HOUR);
  fakeServer(() => json([booked, { ...booked, ...nextHour, appointmentId: 10 }]));
  const found = await bookWith({ checkOnly: true });
  later.mockRestore();
  return found;
}

/** Reads the fee again, as before a payment, while the doctor's record has this summary of hours. */
async function lookAgain(recentAvailability?: string) {
  const own = json({ id: 21, recentAvailability });
  fakeServer((url) => (url.includes('doctor/get') ? own : json(url.includes('profile') ? { user: {} } : 5)));
  const look = sent(createStore(), lastLook.request({ from: { doctor }, code: '' }));
  await settle();
  return look.data;
}

/** Sends a booking whose answer is lost. The phone's clock is an hour ahead, and is set right while it waits. */
async function bookWhileClockIsSet() {
  const trueTime = new Date();
  const phones = jest.spyOn(Date, 'now').mockReturnValue(+trueTime + HOUR);
  correctClock(trueTime.toUTCString(), 0);
  const setRight = () => {
    phones.mockRestore();
    return silence();
  };
  const listed = { ...booked, chatOnly: true, createdAt: convertToUTC(trueTime) };
  const headers = { Date: trueTime.toUTCString() };
  return book(
    { ...request, data: byMessages },
    setRight,
    () => new Response(JSON.stringify([listed]), { headers }),
  );
}

/**
 * Books a visit by messages, and loses the answer. The list then has a visit with these words. If it
 * `isOlder`, the list had it before the booking.
 */
function bookByMessages(problemDetails: string, isOlder = false) {
  const listed = [{ ...booked, chatOnly: true, problemDetails }];
  return book(
    { ...request, data: byMessages },
    silence,
    () => json(listed),
    () => json(isOlder ? listed : []),
  );
}

test('a visit by messages that was there before is not taken for a new one', async () => {
  expect(await bookByMessages(byMessages.problemDetails, true)).toMatchObject({ failure: { inDoubt: true } });
});

const nextHour = { startTime: '05-01-2027 09:00:00' };
const twice = { mayComeTwice: true };
const once = { mayComeTwice: false };
test.each<[string, () => Promise<unknown>, object]>([
  [
    'a lost answer, if the list says little of the visit',
    () => book(request, silence, () => json([named])),
    { ok: true },
  ],
  ["an empty summary of a doctor's hours", () => lookAgain(''), { doctor }],
  ["the summary null of a doctor's hours", () => lookAgain('null'), { doctor }],
  ["the summary {} of a doctor's hours", () => lookAgain('{}'), { doctor }],
  ["no summary of a doctor's hours", () => lookAgain(), { doctor }],
  ['a lost answer and a second try for the same hour', () => bookAfterLost(byVideo, byVideo), once],
  [
    'a lost answer and a try for another hour',
    () => bookAfterLost(byVideo, { ...byVideo, ...nextHour }),
    twice,
  ],
  [
    'two lost answers, if the first visit turns up late',
    () => bookAfterLost(byVideo, { ...byVideo, ...nextHour }, booked),
    twice,
  ],
  ['two lost answers, if both visits turn up an hour later', bookTwoUnheard, twice],
  [
    'a lost answer and another hour at a clinic',
    () => bookAfterLost(atClinic, { ...atClinic, ...nextHour }),
    twice,
  ],
  ['a lost answer and a second visit by messages', () => bookAfterLost(byMessages, byMessages), twice],
  [
    'a lost answer and a try with another doctor',
    () => bookAfterLost({ ...byVideo, doctorId: 22 }, byVideo),
    twice,
  ],
  ['a lost answer while the clock is set right', bookWhileClockIsSet, { ok: true }],
  ['a lost answer, if the server has changed the words', () => bookByMessages('A cough&#46;'), { ok: true }],
])('the patient is not charged twice or wrongly without a warning after %s', async (_, run, outcome) => {
  expect(await run()).toMatchObject(outcome);
});

test("one doctor's slots never show as another's, however late they arrive", async () => {
  const answers: ((slots: Response) => void)[] = [];
  fakeServer(() => new Promise((answer) => answers.push(answer)));
  const store = createStore();
  const held = () => store.getState().AppointmentBookingReducer.doctorAvailabilities;
  const ask = (doctorId: number) => {
    store.dispatch(doctorAvailabilities.request({ data: { doctorId, start: 'now', end: 'later' } }));
    return settle();
  };
  const answer = (place: number, availabilityId: number) => {
    answers[place]?.(json([{ availabilityId }]));
    return settle();
  };

  await ask(21);
  await answer(0, 210);
  await ask(21);
  expect(held()).toEqual([{ availabilityId: 210 }]);
  await ask(22);
  expect(held()).toBeNull();
  await answer(2, 220);
  await answer(1, 211);
  expect(held()).toEqual([{ availabilityId: 220 }]);
});

test('a booking that is found after a lost answer gets its health record before it reports success', async () => {
  const record = {
    name: 'Photo',
    description: 'On my arm',
    appointment: { appointmentId: '' },
    patient: {},
  } as const;
  const store = createStore();
  fakeServer(silence);
  store.dispatch(bookAppointment.request({ ...request, genericData: { data: record, filesData: [] } }));
  await settle();

  const posted: unknown[] = [];
  let booking: ReturnType<typeof sent> = {};
  fakeServer((_, { method, body }) => {
    if (method !== 'POST') return json([booked]);
    posted.push([JSON.parse(body as string), booking.ok]);
    return json({ id: 7 });
  });
  booking = sent(store, bookAppointment.request({ ...request, checkOnly: true }));
  await settle();
  expect(posted).toEqual([[{ ...record, appointment: { appointmentId: 9 } }, undefined]]);
  expect(booking.ok).toBe(true);
});
