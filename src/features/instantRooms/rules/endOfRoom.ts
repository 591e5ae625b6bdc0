import { timeOfDay } from '@/foundation/format/readDate';

const LONGEST_NIGHT_H = 12;

/**
 * The next moment at which clocks show this time ("HH:mm"). Beyond midnight it must be less than twelve hours
 * away: what is further off was meant for today, and is over, or has am for pm.
 */
export function endOfRoom(time: string | undefined, now: number): Date | undefined {
  const today = timeOfDay(time);
  if (today.isAfter(now)) return today.toDate();
  const tomorrow = today.add(1, 'day');
  return tomorrow.diff(now, 'hour', true) < LONGEST_NIGHT_H ? tomorrow.toDate() : undefined;
}
