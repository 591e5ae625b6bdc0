/**
 * A slot keeps the server's times, which are UTC texts, and is booked with them. Days and months are in the
 * phone's time zone.
 */
import dayjs from 'dayjs';
import { freeOnlineSlots } from '@/features/discovery/state/doctorRecord';
import type { SlotWindow } from '@/features/discovery/state/slotWindow';
import {
  convertToCalendarDate,
  convertToLocalJSDate,
  convertToUTC,
  toServerFormat3,
} from '@/foundation/format/dates';
import { dateAfter3Months } from '@/foundation/format/fromNow';
import type { AvailabilitySlot, DoctorDTO, DoctorId, PatientAvailabilitySlot as Slot } from '@/records';
import type { Day } from '../state/types';

export const QUICK_DATES = 3;

const startOf = (slot: Slot) => convertToLocalJSDate(slot.startDateTime);

export const dayAt = (moment: number): Day => convertToCalendarDate(new Date(moment));
export const lastBookableDay = (now: number): Day => convertToCalendarDate(dateAfter3Months(now));
export const dayOf = (slot: Slot): Day => toServerFormat3(slot.startDateTime);
export const isMorning = (slot: Slot) => startOf(slot).getHours() < 12;
export const minutesOf = (slot: Slot) =>
  dayjs(convertToLocalJSDate(slot.endDateTime)).diff(startOf(slot), 'minute');

/** The whole month of a day; without a day, what is left of this month. */
export function monthWindow(doctorId: DoctorId, day: Day | null, now: number): SlotWindow {
  const start = day ? dayjs(day).startOf('month') : dayjs(now);
  return {
    doctorId,
    start: convertToUTC(start.toDate()),
    end: convertToUTC(start.endOf('month').startOf('minute').toDate()),
  };
}

export const hasBegun = (slot: Slot, now: number) => +startOf(slot) < now;

/** The slots that are still ahead and have a fee, the earliest first. */
export const bookableSlots = (answer: Slot[], now: number) =>
  answer
    .filter((slot) => slot.fee != null && !hasBegun(slot, now))
    .sort((one, other) => startOf(one).getTime() - startOf(other).getTime());

export const slotsOn = <Each extends Slot>(day: Day | null, slots: Each[]) =>
  slots.filter((slot) => dayOf(slot) === day);

/** The first free slot of each of the doctor's nearest days. */
export function quickDates(doctor: DoctorDTO, now: number): { day: Day; slot: AvailabilitySlot }[] {
  return freeOnlineSlots(doctor, now)
    .map((slot) => ({ day: toServerFormat3(slot.startTime), slot }))
    .filter(({ day }, place, all) => day !== all[place - 1]?.day)
    .slice(0, QUICK_DATES);
}
