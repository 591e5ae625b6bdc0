import { convertToUTC } from '@/foundation/format/dates';
import type { ClinicAvailability } from '@/records';
import { offeredSlots, quickDays } from './clinicSlots';

/** A time in May 2030 by the phone's clock, as the server writes it. */
const at = (day: number, hour: number) => convertToUTC(new Date(2030, 4, day, hour, 30));

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 4, 10, 12) }));
afterEach(() => jest.useRealTimers());

const clinic = (clinicId: number, ...starts: string[]): ClinicAvailability => ({
  clinicId,
  clinicNameAr: 'مصحة',
  clinicSubscription: 0,
  clinicDescription: '{"phone":"021"}',
  availabilities: starts.map((startTime) => ({
    id: 7,
    startTime,
    endTime: startTime,
    fee: 10,
    isSlotFree: true,
  })),
});
const clinics = [
  clinic(1, at(10, 9), at(12, 0), at(12, 23), at(13, 9), at(14, 9)),
  clinic(2, at(11, 23), at(12, 0), at(15, 9)),
];

test("the nearest three days are those of the phone's time zone, and name each clinic once", () => {
  expect(
    quickDays(clinics, Date.now()).map(({ day, slots }) => [day, slots.map(({ clinicId }) => clinicId)]),
  ).toEqual([
    ['2030-05-11', [2]],
    ['2030-05-12', [1, 2]],
    ['2030-05-13', [1]],
  ]);
});

const month = [1, 3, undefined].map((clinicId) => ({
  availabilityId: 8,
  startDateTime: at(20, 9),
  endDateTime: at(20, 10),
  fee: 12,
  clinicId,
  clinicName: 'Clinic',
}));

test.each([
  ['the nearest days offer only the clinics that the search found', month, { findAnother: false }, [1]],
  ['the calendar offers all clinics', month, { findAnother: true }, [1, 3]],
  [
    'after a search for one clinic the calendar offers no other',
    month,
    { findAnother: true, clinicId: 3 },
    [3],
  ],
  ['the calendar offers nothing until the month is read', null, { findAnother: true }, undefined],
  [
    "the nearest days use the doctor's record until the month is read",
    null,
    { findAnother: false },
    [2, 1, 2, 1, 1, 1, 2],
  ],
])('%s', (_, answer, search, ids) => {
  expect(offeredSlots(answer, { clinics, ...search }, Date.now())?.map(({ clinicId }) => clinicId)).toEqual(
    ids,
  );
});

test("what a month's slot leaves out about its clinic comes from the doctor's record", () => {
  expect(offeredSlots(month, { clinics, findAnother: true }, Date.now())?.[0]).toMatchObject({
    fee: 12,
    clinicNameEn: 'Clinic',
    clinicNameAr: 'مصحة',
    clinicPhone: '021',
    clinicSubscriptionType: 0,
  });
});
