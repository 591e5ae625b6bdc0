/**
 * The date helpers for new code. For a date that is absent or cannot be read they give "", undefined, an invalid
 * `Date` or false. A text for one page alone is in `DateUtils`.
 */
import dayjs from 'dayjs';
import { now } from '../clock';
import {
  AR,
  CALENDAR,
  DATE,
  DAY,
  DAY_AND_TIME,
  fromServer,
  text,
  TIME,
  WEEKDAY_AND_DAY,
  WIRE,
} from './dateHelper';
import { calendar, calendarUtc, server, type DateInput } from './readDate';

// To the server, which speaks DD-MM-YYYY HH:mm:ss in UTC
/** Now, as the server's date-time. */
export const getCurrentDateTimeUTC = () => dayjs.utc(now()).format(WIRE);
/** A `Date`, as the server's date-time. */
export const convertToUTC = text(calendarUtc, WIRE);

// From the server, in the phone's time. `Ar` is the same in Arabic.
/** Jan 16th 2024, 12:30 am */
export const convertToLocal = text(fromServer, DAY_AND_TIME);
export const convertToLocalAr = text(fromServer, 'MMM YYYY Do, h:mm a', AR);
/** Jan 16th 2024 */
export const convertToLocalOnlyDate = text(fromServer, DAY);
/** Tue, Jan 16th 2024 */
export const convertToLocalOnlyDateWithDay = text(fromServer, WEEKDAY_AND_DAY);
export const convertToLocalOnlyDateWithDayAr = text(fromServer, WEEKDAY_AND_DAY, AR);
/** 12:30 am */
export const convertToLocalOnlyTime = text(fromServer, TIME);
export const convertToLocalOnlyTimeAr = text(fromServer, TIME, AR);
/** The day in the phone's time, 2024-01-16. */
export const toServerFormat3 = text(fromServer, CALENDAR);
/** A `Date`, to compare or count with. */
export const convertToLocalJSDate = (input: DateInput) => server(input).toDate();
/** Whether the server's date-time is past. */
export const isDateTimelessThanCurrentDateAndTime = (input: DateInput) => +server(input) < now();

// Days, as calendars and the server write them
/** A `Date`, as 2024-01-16. */
export const convertToCalendarDate = text(calendar, CALENDAR);
/** A `Date` or 2024-01-16, as the server's date, 16-01-2024. */
export const convertToServerOnlyDate = text(calendar, DATE);
