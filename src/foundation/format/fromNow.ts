/** Ages and dates that are counted from the present. A page hands over the time of `useNow`. */
import dayjs from 'dayjs';
import { number } from './dateHelper';
import { local, type DateInput } from './readDate';

/** Somebody's age in whole years, or undefined if the birthday cannot be read. */
export const ageAt = (now: number, birthday: DateInput) =>
  number(local, (date) => dayjs(now).diff(date, 'year'))(birthday);

/** The last day that patients can book, and for which doctors can publish hours. */
export const dateAfter3Months = (now: number) => dayjs(now).add(3, 'month').toDate();
/** The earliest day that a health record takes. */
export const dateBefore100Years = (now: number) => dayjs(now).subtract(100, 'year').toDate();
