/*
 * Checks which clinics have free slots, which of them comes first and what the starting price is.
 * The doctor's summary is JSON text, with the addresses as JSON text inside it. The clock is fixed
 * because freeClinics is given the time.
 */
import type { DoctorDTO } from '@/records';
import { freeClinics } from '../state/freeClinics';
import { nearestOffer, startingPrice } from './clinicOffers';

// Months count from 0, so this is 10 May 2030, 09:00 UTC.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 4, 10, 9) }));
afterEach(() => jest.useRealTimers());

const slot = (time: string, more = {}) => ({ startTime: `${time}:00`, fee: 30, isSlotFree: true, ...more });
const inCity = (city: string) => JSON.stringify({ city });
const doctorAt = (...clinicAvailabilities: unknown[]): DoctorDTO => ({
  id: 1,
  recentAvailability: JSON.stringify({ clinicAvailabilities }),
});

/**
 * Clinic 4 has one taken slot and one without a fee, so it does not count as free.
 */
const doctor = doctorAt(
  { clinicId: 1, clinicAddress: inCity('Tripoli'), availabilities: [slot('01-06-2030 08:00')] },
  { clinicId: 2, clinicAddress: '', availabilities: [slot('10-05-2030 08:59'), slot('20-05-2030 08:00')] },
  { clinicId: 3, clinicAddress: inCity('Sabha'), availabilities: [slot('20-05-2030 08:00')] },
  {
    clinicId: 4,
    clinicAddress: inCity('Tripoli'),
    availabilities: [
      slot('11-05-2030 08:00', { isSlotFree: false }),
      slot('11-05-2030 09:00', { fee: null }),
    ],
  },
  { clinicId: 5 },
  null,
);

// Clinics 2 and 3 share the earliest time, 20 May, and 2 is listed first. Compared as text, the
// "01-06-2030" of clinic 1 would come before both.
test.each([
  [{}, [1, 2, 3], 2],
  [{ city: 'Tripoli' }, [1], 1],
  [{ clinicId: 3 }, [3], 3],
  [{ clinicId: 4 }, [], undefined],
])('in the wanted place %j the doctor is free at the clinics %j, and first at %p', (place, ids, nearest) => {
  const clinics = freeClinics(doctor, place, Date.now());
  expect(clinics.map(({ clinicId }) => clinicId)).toEqual(ids);
  expect(nearestOffer(clinics)?.clinic.clinicId).toBe(nearest);
});

test.each(['{}', 'null', '<html>', '{"clinicAvailabilities":{}}', undefined])(
  'a doctor with the summary %p is free at no clinic',
  (recentAvailability) => expect(freeClinics({ id: 1, recentAvailability }, {}, Date.now())).toEqual([]),
);

// With no lowest fee, the slot's 30 counts: 30 + 5 = 35. A fee of 0 is a named fee: 0 + 5 = 5.
test.each([
  [40.5, 5, 45.5],
  ['40', 5, 45],
  [40, 0, 40],
  [40, null, 40],
  [0, 5, 5],
  [null, 5, 35],
])(
  'a lowest fee of %p and a commission of %p make a starting price of %p',
  (minFee, bookingCommission, price) => {
    const [clinic] = freeClinics(
      doctorAt({ clinicId: 1, minFee, availabilities: [slot('20-05-2030 08:00')] }),
      {},
      Date.now(),
    );
    expect(startingPrice(clinic!, { id: 1, bookingCommission })).toBe(price);
  },
);
