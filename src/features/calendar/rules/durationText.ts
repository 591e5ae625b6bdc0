import { server } from '@/foundation/format/readDate';
import type { AppointmentDTO } from '@/records';

type Span = Pick<AppointmentDTO, 'startTime' | 'endTime'>;

/** Negative when the end lies before the start. */
export const minutesIn = ({ startTime, endTime }: Span) => server(endTime).diff(server(startTime), 'minute');

/** As "2h:30m" or, for a whole day, "24h:0m"; blank when the end lies before the start. */
export function durationText(span: Span, separator = ':') {
  const minutes = minutesIn(span);
  return minutes >= 0 ? `${Math.floor(minutes / 60)}h${separator}${minutes % 60}m` : '';
}
