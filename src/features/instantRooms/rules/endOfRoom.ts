import { timeOfDay } from '@/foundation/format/readDate';

/** Today at this time ("HH:mm"), as long as that lies ahead: a room ends on the day on which it is opened. */
export function endOfRoom(time: string | undefined, now: number): Date | undefined {
  const end = timeOfDay(time);
  return end.isAfter(now) ? end.toDate() : undefined;
}
