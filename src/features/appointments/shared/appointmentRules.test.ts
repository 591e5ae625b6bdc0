import { convertToUTC } from '@/foundation/format/dates';
import type { AppointmentDTO } from '@/records';
import * as rules from './appointmentRules';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-04-30T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

const inMinutes = (minutes: number) => convertToUTC(new Date(Date.now() + minutes * 60_000));
const DAY = 24 * 60;
const clinic = { id: 1 };
const unpaid = { paymentStatus: 0 } as const;
const instant = { status: 105 } as const;

type Case = [startsInMinutes: number, differences: Partial<AppointmentDTO>, holds: boolean];

/** Each case departs from an approved, paid video visit of half an hour. */
const CASES: Partial<Record<keyof typeof rules, Case[]>> = {
  canPatientJoin: [
    [10.1, {}, false],
    [10, {}, true],
    [-29, unpaid, true],
    [-30, {}, false],
    [5, { paymentStatus: 4 }, false],
    [5, { paymentStatus: 4, commissionCollected: 1 }, true],
    [5, { status: 0 }, false],
    [5, { clinic, ...instant }, false],
    [5, { startTime: null }, false],
    [DAY, instant, true],
    [-60, instant, true],
    [-61, instant, false],
    [0, { status: 104 }, true],
    [0, { status: 102 }, false],
  ],
  canPatientCancel: [
    [20, {}, true],
    [5, {}, false],
    [5, { status: 0 }, true],
    [1, { status: 0 }, false],
    [-DAY, { chatOnly: true }, true],
    [20, { clinic }, false],
    [20, { status: 3 }, false],
  ],
  canPay: [
    [DAY, unpaid, true],
    [DAY, { paymentStatus: 4, status: 0 }, true],
    [DAY, {}, false],
    [DAY, { ...unpaid, commissionCollected: 1 }, false],
    [DAY, { ...unpaid, commissionCollected: undefined }, true],
    [DAY, { ...unpaid, fee: 0 }, false],
    [DAY, { ...unpaid, fee: null }, false],
    [DAY, { ...unpaid, status: 3 }, false],
  ],
  hasPaymentDeadline: [
    [3 * DAY, unpaid, true],
    [2 * DAY, unpaid, false],
    [3 * DAY, { ...unpaid, status: 3 }, false],
  ],
  canKeepChatting: [
    [-DAY, {}, true],
    [-DAY, { status: 104 }, true],
    [-DAY, { status: 106 }, true],
    ...([0, 2, 3, 4, 6, 103, 107, 108] as const).map((status): Case => [-DAY, { status }, false]),
  ],
  canReviewOrDispute: [
    [0, {}, false],
    [-1, {}, true],
    [-DAY, { status: 107 }, true],
    [-DAY, { status: 3 }, false],
  ],
  canDoctorJoinFromCard: [
    [10, unpaid, true],
    [11, {}, false],
    [5, { clinic }, false],
    [1, instant, false],
    [-89, { status: 104 }, true],
    [-90, instant, false],
  ],
  canDoctorJoin: [
    [9, {}, true],
    [11, {}, false],
    [9, unpaid, false],
    [9, { ...unpaid, commissionCollected: 1 }, true],
    [9, { clinic }, false],
    [DAY, { ...instant, ...unpaid }, true],
    [-61, instant, false],
    [-5, { status: 104 }, true],
    [DAY, { patient: { id: null } }, true],
  ],
  canEditNotes: [
    [-5, {}, true],
    [-5, { status: 104 }, true],
    [5, {}, false],
    [-5, { status: 6 }, false],
  ],
  canDoctorAnswer: [
    [1, { status: 0 }, true],
    [0, { status: 0 }, false],
    [-DAY, { status: 0, patient: { id: null } }, true],
    [1, {}, false],
  ],
  canDoctorCancel: [
    [11, {}, true],
    [5, {}, false],
    [5, unpaid, true],
    [5, { clinic }, true],
    [-1, unpaid, false],
    [11, { status: 0 }, false],
  ],
  canJudge: [
    [-5, {}, true],
    [-5, { ...instant, paymentStatus: 3 }, true],
    [0, {}, false],
    [-5, unpaid, false],
    [-5, { videoMode: false }, false],
    [-5, { status: 5 }, false],
  ],
  canRecordCall: [
    [-5, { status: 5, doctorCallStatus: 0 }, true],
    [-5, { doctorCallStatus: 2 }, false],
    [5, {}, false],
    [-5, { patient: null }, false],
    [-5, { clinic }, false],
  ],
};

describe.each(Object.entries(CASES))('%s', (name, cases) => {
  test.each(cases)(
    '%p minutes before the start, with %j, the rule gives %p',
    (minutes, differences, holds) => {
      const appointment: AppointmentDTO = {
        appointmentId: 1,
        status: 1,
        paymentStatus: 1,
        commissionCollected: 0,
        fee: 10,
        videoMode: true,
        patient: { id: 7 },
        startTime: inMinutes(minutes),
        endTime: inMinutes(minutes + 30),
        ...differences,
      };
      expect(new Map(Object.entries(rules)).get(name)?.(appointment, Date.now())).toBe(holds);
    },
  );
});
