import { server } from '@/foundation/format/readDate';
import type { AppointmentDTO } from '@/records';

/** As "2h:30m"; blank when the end lies before the start. Unlike `getDuration` it keeps whole days. */
export function durationText({ startTime, endTime }: Pick<AppointmentDTO, 'startTime' | 'endTime'>) {
  const minutes = server(endTime).diff(server(startTime), 'minute');
  const hours = Math.floor(minutes / 60);
  return minutes >= 0 ? `${hours}h:${minutes - 60 * hours}m` : '';
}
