/*
 * Puts the two calendar reads, saving and deleting into one `Handlers` list; both writes name
 * `doctorCalendar` as what they change.
 */
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { deleteAvailability, saveAvailability } from '../state/availabilityWrites';
import { doctorCalendar, onlyAvailabilities } from '../state/doctorCalendar';

const changes = [doctorCalendar];

export const calendarHandlers: Handlers = [
  handleLatest(doctorCalendar),
  handleLatest(onlyAvailabilities),
  handle(saveAvailability, { changes }),
  handle(deleteAvailability, { changes }),
];
