import {
  convertToLocal,
  convertToLocalOnlyTime,
  convertToLocalOnlyTimeAr,
  convertToServerOnlyDate,
} from '@/foundation/format/dates';
import {
  convertToLocalArForDateStep,
  convertToLocalFormat,
  convertToLocalFormatAr,
  convertToLocalInDigitsFormat,
  getDate,
  getDateAr,
  getDateWithDay,
  getDateWithDayAr,
  getDateWithoutYear,
  getDateWithoutYearAr,
  getTime,
  getTimeAr,
} from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import type { PatientAvailabilitySlot, ServerDateTime } from '@/records';
import type { Day } from '../state/types';
import { minutesOf } from './slots';

export const dayText = (day: Day) => (isRTL ? convertToLocalFormatAr : convertToLocalFormat)(day);

const noonOf = (day: Day) => `${convertToServerOnlyDate(day)} 12:00:00`;
export const shortDayText = (day: Day) => (isRTL ? getDateWithoutYearAr : getDateWithoutYear)(noonOf(day));
/** Tue, Apr 30th 2024 */
export const weekdayText = (day: Day) => (isRTL ? getDateWithDayAr : getDateWithDay)(noonOf(day));

export const dayAndTimeText = (time: ServerDateTime) =>
  (isRTL ? convertToLocalArForDateStep : convertToLocal)(time);

export const timeText = (time: ServerDateTime) =>
  (isRTL ? getTimeAr : getTime)(convertToLocalInDigitsFormat(time));
/** The time of a visit to a clinic, such as 9:30 am. */
export const clinicTimeText = (time: ServerDateTime) =>
  (isRTL ? convertToLocalOnlyTimeAr : convertToLocalOnlyTime)(time);

export function spanText({ startDateTime, endDateTime }: PatientAvailabilitySlot, wordTime = timeText) {
  const date = (isRTL ? getDateAr : getDate)(convertToLocalInDigitsFormat(startDateTime));
  return `${date}, ${wordTime(startDateTime)} - ${wordTime(endDateTime)}`;
}

export function lengthText(slot: PatientAvailabilitySlot) {
  const minutes = minutesOf(slot);
  // In Arabic, "minutes" is another word after ten than after a higher number.
  return `${minutes} ${t(minutes === 10 ? 'AppointmentWizardDetails:min' : 'AppointmentWizardDetails:mins')}`;
}
