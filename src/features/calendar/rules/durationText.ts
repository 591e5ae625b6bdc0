import { server } from '@/foundation/format/readDate';
import type { AppointmentDTO } from '@/records';

/** As "2h:30m". Unlike `getDuration` it keeps whole days. */
export function durationText({ startTime, endTime }: Pick<AppointmentDTO, 'startTime' | 'endTime'>) {
  const minutes = server(endTime).diff(server(startTime), 'minute');
  const hours = Math.floor(minutes / 60);
  return Number.isNaN(minutes) ? '' : `${hours}h:${minutes - 60 * hours}m`;
}
