import { convertToLocal, convertToServerOnlyDate } from '@/foundation/format/dates';
import {
  convertToLocalArForDateStep,
  convertToLocalFormat,
  convertToLocalFormatAr,
  convertToLocalInDigitsFormat,
  getDate,
  getDateAr,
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

export const shortDayText = (day: Day) =>
  (isRTL ? getDateWithoutYearAr : getDateWithoutYear)(`${convertToServerOnlyDate(day)} 12:00:00`);

export const dayAndTimeText = (time: ServerDateTime) =>
  (isRTL ? convertToLocalArForDateStep : convertToLocal)(time);

export const timeText = (time: ServerDateTime) =>
  (isRTL ? getTimeAr : getTime)(convertToLocalInDigitsFormat(time));

export function spanText({ startDateTime, endDateTime }: PatientAvailabilitySlot) {
  const date = (isRTL ? getDateAr : getDate)(convertToLocalInDigitsFormat(startDateTime));
  return `${date}, ${timeText(startDateTime)} - ${timeText(endDateTime)}`;
}

export function lengthText(slot: PatientAvailabilitySlot) {
  const minutes = minutesOf(slot);
  // Arabic counts ten with another word than the lengths above it.
  return `${minutes} ${t(minutes === 10 ? 'AppointmentWizardDetails:min' : 'AppointmentWizardDetails:mins')}`;
}
