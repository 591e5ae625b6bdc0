/*
 * Checks how fees and bookable slots are read from a doctor's summary, which is JSON inside a text
 * field. The helpers build records that hold nothing but this summary.
 */
import type { DoctorDTO } from '@/records';
import { consultsForFree, freeOnlineSlots, minOnlineFee } from './doctorRecord';

const withSummary = (recentAvailability?: string) => ({ recentAvailability }) as DoctorDTO;
const online = (onlineAvailabilities: unknown) => withSummary(JSON.stringify({ onlineAvailabilities }));

// One test stops the clock, and the others must not inherit that.
afterEach(() => jest.useRealTimers());

// Some of these are valid JSON of the wrong shape: 7 is no object, and "none" stands where the
// list of slots belongs.
test.each([
  undefined,
  '',
  'null',
  '{}',
  '7',
  '{"online',
  '{"onlineAvailabilities":{"availabilities":"none"}}',
])('a doctor with the summary %p has no free slot and no fee', (text) => {
  const doctor = withSummary(text);
  expect([freeOnlineSlots(doctor, Date.now()), minOnlineFee(doctor), consultsForFree(doctor)]).toEqual([
    [],
    undefined,
    false,
  ]);
});

// At 10:00 UTC slot 1 has begun, 3 is taken and 5 has its default fee of 10 overwritten by null.
// Slot 4 begins at this very moment and still counts.
test('a slot can be booked if it is free, has a fee and has not begun, and the order stays the same', () => {
  jest.useFakeTimers({ now: Date.UTC(2027, 0, 5, 10) });
  const availabilities = [
    { id: 1, startTime: '05-01-2027 09:30:00', isSlotFree: true },
    { id: 2, startTime: '06-01-2027 08:00:00', isSlotFree: true },
    { id: 3, startTime: '05-01-2027 10:30:00', isSlotFree: false },
    { id: 4, startTime: '05-01-2027 10:00:00', isSlotFree: true },
    { id: 5, startTime: '06-01-2027 09:00:00', isSlotFree: true, fee: null },
  ].map((slot) => ({ fee: 10, ...slot }));
  expect(freeOnlineSlots(online({ availabilities }), Date.now()).map(({ id }) => id)).toEqual([2, 4]);
});

// A fee of 0 is a real fee, while null must not be read as free.
test.each([
  [0, 0],
  ['12.5', 12.5],
  [null, undefined],
])('the minimum fee %p reads as %p', (minFee, fee) => expect(minOnlineFee(online({ minFee }))).toBe(fee));
