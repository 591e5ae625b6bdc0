import { getChatDayAndTime, getOnlyTimeForAvailability, getChatDate } from '@/foundation/format/DateUtils';

/** Beyond this a weekday no longer says which day is meant. */
const RECENT_MS = 6 * 24 * 60 * 60_000;

export const timeOf = (moment: number) => getOnlyTimeForAvailability(new Date(moment));

export function dayHeadingOf(moment: number, now: number) {
  const heading = getChatDayAndTime(new Date(moment));
  return now - moment < RECENT_MS ? heading : `${getChatDate(new Date(moment))} · ${heading}`;
}

export const isSameDay = (one: number, other: number) =>
  new Date(one).toDateString() === new Date(other).toDateString();
