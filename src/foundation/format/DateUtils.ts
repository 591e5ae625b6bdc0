/**
 * The server speaks UTC, screens show the device's time. Each helper is one row: how it reads its
 * input, where it moves it, the pattern and the language. What is absent or cannot be read gives "",
 * no number (undefined), an invalid date value, or false.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { isRTL } from '../i18n';
import {
  calendar,
  calendarUtc,
  display,
  local,
  server,
  timeOfDay,
  timeOfDayUtc,
  type DateInput,
  type Reader,
} from './readDate';

const WIRE = 'DD-MM-YYYY HH:mm:ss';
const DATE = 'DD-MM-YYYY';
const CALENDAR = 'YYYY-MM-DD';
const DAY = 'MMM Do YYYY';
const DAY_AND_TIME = 'MMM Do YYYY, h:mm a';
const WEEKDAY_AND_DAY = 'ddd, MMM Do YYYY';
const TIME = 'h:mm a';

const AR = 'ar-ly';
const byDirection = () => (isRTL ? AR : 'en');

const text =
  (read: Reader, pattern: string, language: typeof AR | 'en' | typeof byDirection = 'en') =>
  (...given: [input?: DateInput]) => {
    // Called with nothing it means now; handed a member that a record lacks, it must not.
    const date = read(given.length > 0 ? given[0] : new Date());
    return date.isValid()
      ? date.locale(typeof language === 'string' ? language : language()).format(pattern)
      : '';
  };
const moved =
  (read: Reader, move: (date: Dayjs) => Dayjs): Reader =>
  (input) =>
    move(read(input));
const toDevice = (read: Reader) => moved(read, (date) => date.local());
const toUtc = (read: Reader) => moved(read, (date) => date.utc());
const number = (read: Reader, of: (date: Dayjs) => number) => (input: DateInput) => {
  const date = read(input);
  return date.isValid() ? of(date) : undefined;
};
const difference = (read: Reader, unit: 'second' | 'minute') => (later: DateInput, earlier: DateInput) => {
  const span = read(later).diff(read(earlier), unit);
  return Number.isNaN(span) ? undefined : span;
};

const fromServer = toDevice(server);
const twoDaysEarlier = moved(fromServer, (date) => date.subtract(2, 'day'));

// Now
export const getCurrentDateTimeUTC = () => dayjs.utc().format(WIRE);
export const getCurrentDateTimeUTCn = getCurrentDateTimeUTC;
export const getEndDateTimeUTC = (days: number) => dayjs.utc().add(days, 'day').format(WIRE);
export const getCurrentDate = () => dayjs().format(DATE);
export const getOnlyDateDayInDigit = () => dayjs().format('DD');
export const getCurrentTime = text(calendar, 'h:mm A');
export const getDateAfter15Days = () => dayjs().add(15, 'day').toDate();
export const getDateAfter3Months = () => dayjs().add(3, 'month').toDate();
export const getDateBefore100Years = () => dayjs().subtract(100, 'year').toDate();

// The server's date-time in the device's time
export const convertToLocal = text(fromServer, DAY_AND_TIME);
export const convertToLocalAr = text(fromServer, 'MMM YYYY Do, h:mm a', AR);
export const convertToLocalArForDateStep = text(fromServer, 'MMM Do YYYY , h:mm a', AR);
export const convertToLocalWithSeconds = text(fromServer, 'MMM Do YYYY, h:mm:ss a');
export const convertToLocalOnlyDate = text(fromServer, DAY);
export const convertToLocalOnlyDateAr = text(fromServer, DAY, AR);
export const convertToLocalOnlyDateWithDay = text(fromServer, WEEKDAY_AND_DAY);
export const convertToLocalOnlyDateWithDayAr = text(fromServer, WEEKDAY_AND_DAY, AR);
export const getOnlyMonth = text(fromServer, 'MMM Do');
export const getOnlyMonthAr = text(fromServer, 'MMM Do', AR);
export const convertToLocalOnlyTime = text(fromServer, TIME);
export const convertToLocalOnlyTimeAr = text(fromServer, TIME, AR);
export const getTimeFromDate = convertToLocalOnlyTime;
export const getTimeFromDateAr = convertToLocalOnlyTimeAr;
export const getDateAfterTwoDays = text(twoDaysEarlier, DAY_AND_TIME);
export const getDateAfterTwoDaysAr = text(twoDaysEarlier, DAY_AND_TIME, AR);
export const convertToLocalInDigitsFormat = text(fromServer, WIRE);
export const convertToLocalInDigitsFormatOnlyYear = text(fromServer, DATE);
export const toServerFormat3 = text(fromServer, CALENDAR);
export const convertToLocalJSDate = (input: DateInput) => server(input).toDate();
export const convertToLocalInServerFormat = fromServer;

/** As "1h : 30m"; whole days are dropped. */
export function getDuration(start: DateInput, end: DateInput) {
  const minutes = difference(server, 'minute')(end, start);
  return minutes === undefined ? '' : `${Math.floor(minutes / 60) % 24}h : ${minutes % 60}m`;
}

// The server's date-time, kept in UTC
export const getDateWithDay = text(server, WEEKDAY_AND_DAY);
export const getDateWithDayAr = text(server, WEEKDAY_AND_DAY, AR);
export const getArabicFromEnglish = text(server, TIME, AR);
export const toDayMonthYearOnlyInDigitsFormate = text(server, DATE);
export const convertToUTC = text(calendarUtc, WIRE);

// Local date-time texts and dates
export const getDay = number(local, (date) => date.date());
export const getDate = text(local, DATE);
export const getDateAr = text(local, DATE, AR);
export const toServerFormatDateOnly = getDate;
export const toDayMonthYearOnlyInDigitsFormateNew = getDate;
export const convertFromServerFormatToServerOnlyDate = getDate;
export const getTime = text(local, 'hh:mm A');
export const getTimeAr = text(local, 'hh:mm A', AR);
export const getTodayDate = text(local, 'DD');
export const getFullDayString = text(local, 'dddd, MMMM Do YYYY');
export const getDetailedFullDayString = text(local, 'dddd, MMMM D, YYYY h:mm A');
export const getDateWithoutYear = text(local, 'ddd, DD/MM');
export const getDateWithoutYearAr = text(local, 'ddd, DD/MM', AR);
export const toYearMonthDayOnlyInDigitsFormateLocal = text(local, CALENDAR);
export const toYearMonthDayOnlyInDigitsFormate = text(toUtc(local), CALENDAR);
export const toServerFormat = text(toUtc(local), WIRE);
export const convertServerFormateToUTC = toServerFormat;
export const toServerFormat2 = toServerFormat;
export const convertToUnix = number(local, (date) => date.unix());
export const convertToNormalFromUnix = (seconds: number) =>
  text(local, WIRE)(Number.isFinite(seconds) ? dayjs.unix(seconds) : null);
export const getYears = number(local, (date) => dayjs().diff(date, 'year'));
export const getAgeInYears = getYears;
export const getOnlyDateAr = text(local, DAY, AR);
export const convertForEdit = text(local, 'ddd MMM DD YYYY HH:mm:ss ZZ');

// Calendar dates
export const convertToLocalOnlyYear = text(toDevice(calendarUtc), DAY);
export const convertToLocalOnlyYearAr = text(toDevice(calendarUtc), DAY, AR);
export const convertToLocalFormat = text(calendarUtc, DAY);
export const convertToLocalFormatAr = text(calendarUtc, 'MMM Do, YYYY', AR);
export const convertToLocalFormatSimple = convertToLocalOnlyYear;
export const convertToLocalSameFormat = text(calendarUtc, CALENDAR);
export const fromYearMonthDayToOnlyInAlphabat = text(toUtc(calendar), 'MMMM Do YYYY');
export const covertToUTC = text(toUtc(calendar), CALENDAR);
export const yearMonthDayToDayMonthYear = text(toUtc(calendar), DATE);
export const getOnlyYearMonthInDigit = text(calendar, 'YYYY-MM');
export const addMonthToDate = (input: DateInput, months: number) =>
  convertToCalendarDate(calendar(input).add(months, 'month'));
export const removeMonthToDate = (input: DateInput, months: number) => addMonthToDate(input, -months);
export const getEndOfMonthDateTime = text(
  moved(calendar, (date) => date.endOf('month')),
  'YYYY-MM-DD HH:mm',
);
export const convertToCalendarDate = text(calendar, CALENDAR);
export const convertToCalendarDateAr = text(calendar, CALENDAR, AR);
export const convertToServerOnlyDate = text(calendar, DATE);
export const convertToServerOnlyTime = getCurrentTime;

// Times of day
export const convertToLocalOnlyServerTime = text(toDevice(timeOfDayUtc), TIME);
export const convertToLocalOnlyServerTimeAr = text(toDevice(timeOfDayUtc), TIME, AR);
export const convertToDigitOnlyTime = text(timeOfDayUtc, 'HH:mm:ss');

// In the language of the layout
export const getOnlyDayInNumberFormat = text(local, 'DD', byDirection);
export const getOnlyMonthInNumberFormat = text(local, 'MM', byDirection);
export const getOnlyYearInNumberFormat = text(local, 'YYYY', byDirection);
export const getWeekDay = text(local, 'ddd', byDirection);
export const getOnlyTimeForAvailability = text(local, 'hh:mm A', byDirection);
export const getChatDayAndTime = text(local, 'dddd · hh:mm A', byDirection);
export const getChatDate = text(local, DAY, byDirection);
export const getOnlyMonthYearInAlphabetFormat = text(local, 'MMMM YYYY', byDirection);
export const getMonthDayAlphabetForCalendar = text(calendar, 'MMM', byDirection);
export const getOnlyYearForCalendar = text(calendar, 'YYYY', byDirection);

// Comparisons and differences
export const isSmallerDate = (a: DateInput, b: DateInput) => +local(a) < +local(b);
export const isDateOneGreaterThanDateTwo = (a: DateInput, b: DateInput) =>
  +local(a).startOf('day') > +local(b).startOf('day');
export const isEndDateGreaterThenStartDate = (start: DateInput, end: DateInput) =>
  +local(start).startOf('day') <= +local(end).startOf('day');
export const isDateGreaterOrEqualThanCurrentDate = (date: DateInput) =>
  isEndDateGreaterThenStartDate(getCurrentDateTimeUTC(), date);
export const isDateGreaterOrEqualThanCurrentDateAndTime = (input: DateInput) => +local(input) >= Date.now();
export const isDateTimelessThanCurrentDateAndTime = (input: DateInput) => +server(input) < Date.now();
export const isTimeOneGreaterThanTimeTwo = (a: DateInput, b: DateInput) => +timeOfDay(a) > +timeOfDay(b);
export const isTwoDatesAreSame = (a: DateInput, b: DateInput) => +calendar(a) === +calendar(b);
export const getDifferenceOfServerFormateInSeconds = difference(local, 'second');
export const getDifferenceInMinutes = difference(display, 'minute');
export const getDifferenceInSeconds = difference(display, 'second');

const minutesBetween = difference(local, 'minute');
export const DifferenceBetweenTwoDateInMinutes = (end: DateInput, start: DateInput) =>
  minutesBetween(end, start)?.toString().padStart(2, '0') ?? '';
/** The minutes part of the span alone, "00" to "59". */
export const differenceBetweenCurrentTimeAndStartTime = (end: DateInput, start: DateInput) =>
  text(server, 'mm')(new Date(local(end).diff(local(start))));
