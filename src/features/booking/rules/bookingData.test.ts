import type { DoctorDTO } from '@/records';
import type { Choices } from '../state/types';
import { bookingData } from './bookingData';
import { withDay, withMode } from './choices';
import { canGoOn, stepAfter, stepBefore } from './steps';

const doctor = {
  id: 21,
  specialities: [
    { specialityId: 301, isPrimary: 0 },
    { specialityId: 3, isPrimary: 1 },
  ],
  recentAvailability: '{"onlineAvailabilities":{"minFee":"12"}}',
} as DoctorDTO;
const slot = {
  availabilityId: 7,
  startDateTime: '05-01-2027 22:30:00',
  endDateTime: '05-01-2027 23:00:00',
  fee: 0,
};
const both = { audio: false, video: true, message: true };
const messaging = { audio: false, video: false, message: true };
const choices: Choices = {
  modeOfConsultation: both,
  selectedDay: '2027-01-06',
  slotStart: '05-01-2027 08:00:00',
  selectedType: 2,
  problemDetails: 'A cough',
};

test("a slot is booked with the server's own times and at its own fee, even at 0", () => {
  expect(bookingData(doctor, choices, slot)).toMatchObject({
    doctorId: 21,
    specialityDTO: { id: 3 },
    availabilityId: 7,
    startTime: slot.startDateTime,
    endTime: slot.endDateTime,
    fee: 0,
    appointmentType: 2,
    videoMode: true,
    chatOnly: false,
  });
});

test('a visit by messages alone skips day and time, forgets those chosen before, and costs the lowest fee', () => {
  const chosen = withMode(choices, messaging);
  expect(chosen).toMatchObject({ selectedDay: null, slotStart: null, problemDetails: 'A cough' });
  expect([stepAfter('mode', messaging), stepBefore('details', messaging)]).toEqual(['details', 'mode']);
  expect([stepAfter('mode', both), stepBefore('details', both)]).toEqual(['quickDate', 'time']);
  expect(bookingData(doctor, chosen, slot)).toMatchObject({
    availabilityId: null,
    startTime: null,
    endTime: null,
    fee: 12,
    messageMode: true,
    chatOnly: true,
  });
});

test('choosing another day forgets the slot, and the same day keeps it', () => {
  expect(withDay(choices, '2027-01-06').slotStart).toBe(choices.slotStart);
  expect(withDay(choices, '2027-01-07').slotStart).toBeNull();
});

test('a booking without a slot, a type or a known fee cannot be sent', () => {
  const unpriced = { ...doctor, recentAvailability: 'null' };
  expect(bookingData(doctor, choices, undefined)).toBeNull();
  expect(bookingData(doctor, { ...choices, selectedType: null }, slot)).toBeNull();
  expect(bookingData(unpriced, withMode(choices, messaging), undefined)).toBeNull();
});

test.each([
  ['mode', { modeOfConsultation: { audio: false, video: false, message: false } }, {}],
  ['mode', { modeOfConsultation: messaging }, { hasFee: false }],
  ['calendar', {}, { dayHasSlots: false }],
  ['time', {}, { hasSlot: false }],
  ['details', { problemDetails: ' \n' }, {}],
  ['details', { selectedType: null }, {}],
] as const)('the patient cannot go on from the %s step with %j %j', (step, change, missing) => {
  const found = { dayHasSlots: true, hasSlot: true, hasFee: true };
  expect(canGoOn(step, choices, found)).toBe(true);
  expect(canGoOn(step, { ...choices, ...change }, { ...found, ...missing })).toBe(false);
});
