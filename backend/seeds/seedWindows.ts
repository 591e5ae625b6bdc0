/*
 * Turns a doctor's table row into bookable windows. A first step chooses short tuples of start,
 * length, recurrence, fee and clinic; a second gives them ids and ends, and converts fees to
 * cents.
 */
import type { ClinicId, Recurrence, Usd } from '@/records';
import { toCents } from '../model/money';
import type { Window } from '../model/State';
import { DAY, HOUR, MINUTE, startOfLibyanDay } from '../model/time';
import { byId } from './byId';
import { clinics } from './clinics';
import { OMAR, type DoctorRow } from './doctorTable';

const [ONCE, DAILY, WEEKLY] = [0, 1, 2] as const;
const SLOT_LENGTH = 30 * MINUTE;

type Hours = [start: number, hours: number, recurrence: Recurrence, fee: Usd, clinic?: ClinicId];

function hoursOf(row: DoctorRow, now: number): Hours[] {
  const at = (days: number, hour: number) => startOfLibyanDay(now) + days * DAY + hour * HOUR;
  const fee = row.fee ?? 0;
  // Omar's hours ignore the row's daily flag and clinics. His first window opens at the next half
  // hour: at 10:10 that is 10:30, and at exactly 10:30 it is 11:00.
  if (row.id === OMAR) {
    return [
      [now - (now % SLOT_LENGTH) + SLOT_LENGTH, 3, ONCE, fee],
      [at(1, 14), 4, WEEKLY, fee],
      [at(2, 10), 3, ONCE, 25, 1],
      [at(4, 16), 3, ONCE, 25, 2],
    ];
  }
  const online: Hours[] = [
    [at(0, 8), 5, DAILY, fee],
    [at(0, 15), 6, DAILY, fee],
  ];
  const atClinics = (row.clinics ?? []).map((clinic): Hours => [at(0, 10), 3, DAILY, 15, clinic]);
  return row.daily ? [...online, ...atClinics] : atClinics;
}

/**
 * The id is the row's id times ten plus the position, so row 3 gives 30, 31 and so on. More than
 * ten windows would run into the next doctor's ids.
 */
export const seedWindows = (row: DoctorRow, now: number): Window[] =>
  hoursOf(row, now).map(([start, hours, recurrence, fee, clinicId], index) => ({
    id: row.id * 10 + index,
    start,
    end: start + hours * HOUR,
    recurrence,
    slotLength: SLOT_LENGTH,
    clinic: clinicId ? byId(clinics, clinicId) : null,
    fee: toCents(fee),
  }));
