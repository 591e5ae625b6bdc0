/** Date texts that single pages need. For new code, look into `dates` first. */
import dayjs from 'dayjs';
import { now } from '../clock';
import {
  AR,
  byDirection,
  CALENDAR,
  DATE,
  DAY,
  DAY_AND_TIME,
  difference,
  fromServer,
  moved,
  text,
  TIME,
  toDevice,
  toUtc,
  WEEKDAY_AND_DAY,
  WIRE,
} from './dateHelper';
import { convertToLocalOnlyTime, convertToLocalOnlyTimeAr } from './dates';
import { calendar, calendarUtc, local, server, timeOfDayUtc, type DateInput } from './readDate';

/**
 * The two days come off after the change to the phone's time: 01-03-2024 23:00 UTC is 2 March,
 * 1:00 am two hours east, which gives Feb 29th, 1:00 am.
 */
const twoDaysEarlier = moved(fromServer, (date) => date.subtract(2, 'day'));
/**
 * Gives a `Date`, not a text, and reads the clock at each call.
 */
export const getDateAfter15Days = () => dayjs(now()).add(15, 'day').toDate();
export const convertToLocalArForDateStep = text(fromServer, 'MMM Do YYYY , h:mm a', AR);
export const getOnlyMonth = text(fromServer, 'MMM Do');
export const getOnlyMonthAr = text(fromServer, 'MMM Do', AR);
export const getTimeFromDate = convertToLocalOnlyTime;
export const getTimeFromDateAr = convertToLocalOnlyTimeAr;
/** Two days before, whatever its name says. */
export const getDateAfterTwoDays = text(twoDaysEarlier, DAY_AND_TIME);
export const getDateAfterTwoDaysAr = text(twoDaysEarlier, DAY_AND_TIME, AR);
/**
 * `fromServer` reads UTC and shows the phone's time, so even the year can change: 31-12-2024
 * 23:00:00 becomes 01-01-2025 01:00:00 two hours east.
 */
export const convertToLocalInDigitsFormat = text(fromServer, WIRE);
export const convertToLocalInDigitsFormatOnlyYear = text(fromServer, DATE);
/**
 * `local` shifts nothing: 29-02-2024 comes back as it went in, and an impossible 31-02-2024 gives
 * "".
 */
export const getDate = text(local, DATE);
export const getDateAr = text(local, DATE, AR);
export const toServerFormatDateOnly = getDate;
export const getTime = text(local, 'hh:mm A');
export const getTimeAr = text(local, 'hh:mm A', AR);
export const getDetailedFullDayString = text(local, 'dddd, MMMM D, YYYY h:mm A');
export const getDateWithoutYear = text(local, 'ddd, DD/MM');
export const getDateWithoutYearAr = text(local, 'ddd, DD/MM', AR);
/**
 * Reads with `server` but without `toDevice`, so the day stays that of UTC: 30-04-2024 22:00:00 is
 * Tue, Apr 30th, though a phone two hours east already has May 1st.
 */
export const getDateWithDay = text(server, WEEKDAY_AND_DAY);
export const getDateWithDayAr = text(server, WEEKDAY_AND_DAY, AR);
/**
 * The opposite way to `fromServer`: 01-03-2024 01:00:00 on a phone two hours east becomes
 * 29-02-2024 23:00:00.
 */
export const toServerFormat = text(toUtc(local), WIRE);
export const getOnlyDateAr = text(local, DAY, AR);
export const convertToLocalFormat = text(calendarUtc, DAY);
export const convertToLocalFormatAr = text(calendarUtc, 'MMM Do, YYYY', AR);
export const getOnlyYearMonthInDigit = text(calendar, 'YYYY-MM');
export const getEndOfMonthDateTime = text(
  moved(calendar, (date) => date.endOf('month')),
  'YYYY-MM-DD HH:mm',
);
export const convertToCalendarDateAr = text(calendar, CALENDAR, AR);
export const convertToLocalOnlyServerTime = text(toDevice(timeOfDayUtc), TIME);
export const convertToLocalOnlyServerTimeAr = text(toDevice(timeOfDayUtc), TIME, AR);
/**
 * `byDirection` is handed over uncalled, so `text` asks for the language at each formatting. With
 * `byDirection()` it would be fixed when the module loads.
 */
export const getOnlyDayInNumberFormat = text(local, 'DD', byDirection);
export const getWeekDay = text(local, 'ddd', byDirection);
export const getOnlyTimeForAvailability = text(local, 'hh:mm A', byDirection);
export const getChatDayAndTime = text(local, 'dddd · hh:mm A', byDirection);
export const getChatDate = text(local, DAY, byDirection);
export const getMonthDayAlphabetForCalendar = text(calendar, 'MMM', byDirection);
export const getOnlyYearForCalendar = text(calendar, 'YYYY', byDirection);
/**
 * Compares whole days, so the same day twice gives true. An unreadable date becomes NaN, which
 * makes the comparison false. The start comes first here, unlike in the differences below.
 */
export const isEndDateGreaterThenStartDate = (start: DateInput, end: DateInput) =>
  +local(start).startOf('day') <= +local(end).startOf('day');
export const getDifferenceOfServerFormateInSeconds = difference(local, 'second');
const minutesBetween = difference(local, 'minute');
/**
 * Pads to two places, so 5 minutes are "05" and 90 stay "90". An undefined difference becomes "".
 */
export const DifferenceBetweenTwoDateInMinutes = (end: DateInput, start: DateInput) =>
  minutesBetween(end, start)?.toString().padStart(2, '0') ?? '';
