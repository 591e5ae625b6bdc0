import type { DoctorDTO } from '@/records';
import { bookableSlots, isMorning, monthWindow, quickDates, slotsOn } from './slots';

// The tests run two hours east of UTC: here it is noon on the 30th of April.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-04-30T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

const slotsAt = (...starts: string[]) =>
  starts.map((start, availabilityId) => ({
    availabilityId,
    startDateTime: start,
    endDateTime: start,
    fee: 10,
  }));

test("a day lists the slots that are still ahead, in order and by the phone's clock", () => {
  const slots = bookableSlots(
    slotsAt(
      '01-05-2027 10:00:00',
      '30-04-2027 09:30:00',
      '30-04-2027 22:30:00',
      '01-05-2027 09:59:00',
      '30-04-2027 10:00:00',
    ),
    Date.now(),
  );
  const listed = (day: string) => slotsOn(day, slots).map((slot) => [slot.availabilityId, isMorning(slot)]);
  expect(listed('2027-04-30')).toEqual([[4, false]]);
  expect(listed('2027-05-01')).toEqual([
    [2, true],
    [3, true],
    [0, false],
  ]);
});

test('quick dates are the first free slots of the three nearest local days', () => {
  const availabilities = [
    '30-04-2027 09:00:00',
    '30-04-2027 20:00:00',
    '30-04-2027 21:00:00',
    '30-04-2027 22:00:00',
    '01-05-2027 08:00:00',
    '01-06-2027 08:00:00',
    '02-06-2027 08:00:00',
  ].map((startTime, id) => ({ id, startTime, isSlotFree: id !== 1, fee: 10 }));
  const doctor = {
    recentAvailability: JSON.stringify({ onlineAvailabilities: { availabilities } }),
  } as DoctorDTO;
  expect(quickDates(doctor, Date.now()).map(({ day, slot }) => [day, slot.id])).toEqual([
    ['2027-04-30', 2],
    ['2027-05-01', 3],
    ['2027-06-01', 5],
  ]);
});

test.each([
  [null, '30-04-2027 10:00:00', '30-04-2027 21:59:00'],
  ['2027-05-17', '30-04-2027 22:00:00', '31-05-2027 21:59:00'],
])(
  'the app asks for the slots of a whole local month, or without a day for the rest of this month: %j',
  (day, start, end) => {
    expect(monthWindow(21, day, Date.now())).toEqual({ doctorId: 21, start, end });
  },
);
