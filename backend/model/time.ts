import type { ServerDateTime } from '@/records';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Libya has no summer time, so this never changes. */
const LIBYAN_OFFSET = 2 * HOUR;

export const startOfLibyanDay = (time: number) => time - ((time + LIBYAN_OFFSET) % DAY);

export const toServerTime = (time: number): ServerDateTime =>
  new Date(time).toISOString().replace(/^(\d+)-(\d+)-(\d+)T(.{8}).*/, '$3-$2-$1 $4');

/** Undefined for a text in any other form, and for a day or hour that does not exist. */
export function fromServerTime(text: string) {
  const time = Date.parse(text.replace(/^(\d\d)-(\d\d)-(\d{4}) (.{8})$/, '$3-$2-$1T$4Z'));
  return !Number.isNaN(time) && toServerTime(time) === text ? time : undefined;
}

/** For sentences that people read: without the seconds. */
export const toLibyanTime = (time: number) => toServerTime(time + LIBYAN_OFFSET).slice(0, -3);
