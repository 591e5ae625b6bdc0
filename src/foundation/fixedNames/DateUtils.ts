import dayjs from 'dayjs';
import { now } from '../clock';
import {
  AR,
  byDirection,
  CALENDAR,
  DATE,
  DAY,
  difference,
  fromServer,
  number,
  text,
  TIME,
  toDevice,
  toUtc,
  WIRE,
} from '../format/dateHelper';
import { convertToCalendarDate, getCurrentDateTimeUTC } from '../format/dates';
import { getDate, isEndDateGreaterThenStartDate, toServerFormat } from '../format/DateUtils';
import { ageAt } from '../format/fromNow';
import {
  calendar,
  calendarUtc,
  display,
  local,
  server,
  timeOfDay,
  timeOfDayUtc,
  type DateInput,
} from '../format/readDate';

export const getCurrentDateTimeUTCn = getCurrentDateTimeUTC;
export const getOnlyDateDayInDigit = () => dayjs(now()).format('DD');
export const getCurrentTime = text(calendar, 'h:mm A');
export const convertToLocalWithSeconds = text(fromServer, 'MMM Do YYYY, h:mm:ss a');
export const convertToLocalOnlyDateAr = text(fromServer, DAY, AR);
export const convertToLocalInServerFormat = fromServer;
export const getArabicFromEnglish = text(server, TIME, AR);
export const toDayMonthYearOnlyInDigitsFormate = text(server, DATE);
export const getDay = number(local, (date) => date.date());
export const toDayMonthYearOnlyInDigitsFormateNew = getDate;
export const convertFromServerFormatToServerOnlyDate = getDate;
export const getTodayDate = text(local, 'DD');
export const getFullDayString = text(local, 'dddd, MMMM Do YYYY');
export const toYearMonthDayOnlyInDigitsFormateLocal = text(local, CALENDAR);
export const toYearMonthDayOnlyInDigitsFormate = text(toUtc(local), CALENDAR);
export const convertServerFormateToUTC = toServerFormat;
export const toServerFormat2 = toServerFormat;
export const convertToUnix = number(local, (date) => date.unix());
export const convertToNormalFromUnix = (seconds: number) =>
  text(local, WIRE)(Number.isFinite(seconds) ? dayjs.unix(seconds) : null);
export const getAgeInYears = (birthday: DateInput) => ageAt(now(), birthday);
export const getYears = getAgeInYears;
export const getEndDateTimeUTC = (days: number) => dayjs.utc(now()).add(days, 'day').format(WIRE);
export const getCurrentDate = () => dayjs(now()).format(DATE);
export const getDateAfter3Months = () => dayjs(now()).add(3, 'month').toDate();
export const getDateBefore100Years = () => dayjs(now()).subtract(100, 'year').toDate();
export const isDateGreaterOrEqualThanCurrentDate = (date: DateInput) =>
  isEndDateGreaterThenStartDate(getCurrentDateTimeUTC(), date);
export const convertForEdit = text(local, 'ddd MMM DD YYYY HH:mm:ss ZZ');
export const convertToLocalOnlyYear = text(toDevice(calendarUtc), DAY);
export const convertToLocalOnlyYearAr = text(toDevice(calendarUtc), DAY, AR);
export const convertToLocalFormatSimple = convertToLocalOnlyYear;
export const convertToLocalSameFormat = text(calendarUtc, CALENDAR);
export const fromYearMonthDayToOnlyInAlphabat = text(toUtc(calendar), 'MMMM Do YYYY');
export const covertToUTC = text(toUtc(calendar), CALENDAR);
export const yearMonthDayToDayMonthYear = text(toUtc(calendar), DATE);
export const addMonthToDate = (input: DateInput, months: number) =>
  convertToCalendarDate(calendar(input).add(months, 'month'));
export const removeMonthToDate = (input: DateInput, months: number) => addMonthToDate(input, -months);
export const convertToServerOnlyTime = getCurrentTime;
export const convertToDigitOnlyTime = text(timeOfDayUtc, 'HH:mm:ss');
export const getOnlyMonthInNumberFormat = text(local, 'MM', byDirection);
export const getOnlyYearInNumberFormat = text(local, 'YYYY', byDirection);
export const getOnlyMonthYearInAlphabetFormat = text(local, 'MMMM YYYY', byDirection);
export const isSmallerDate = (a: DateInput, b: DateInput) => +local(a) < +local(b);
export const isDateOneGreaterThanDateTwo = (a: DateInput, b: DateInput) =>
  +local(a).startOf('day') > +local(b).startOf('day');
export const isDateGreaterOrEqualThanCurrentDateAndTime = (input: DateInput) => +local(input) >= now();
export const isTimeOneGreaterThanTimeTwo = (a: DateInput, b: DateInput) => +timeOfDay(a) > +timeOfDay(b);
export const isTwoDatesAreSame = (a: DateInput, b: DateInput) => +calendar(a) === +calendar(b);
/** As "1h : 30m"; whole days are dropped. */
export function getDuration(start: DateInput, end: DateInput) {
  const minutes = difference(server, 'minute')(end, start);
  return minutes === undefined ? '' : `${Math.floor(minutes / 60) % 24}h : ${minutes % 60}m`;
}
export const getDifferenceInMinutes = difference(display, 'minute');
export const getDifferenceInSeconds = difference(display, 'second');
/** The minutes part of the span alone, "00" to "59". */
export const differenceBetweenCurrentTimeAndStartTime = (end: DateInput, start: DateInput) =>
  text(server, 'mm')(new Date(local(end).diff(local(start))));
