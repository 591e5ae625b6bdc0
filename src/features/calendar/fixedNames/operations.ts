/*
 * Defines the update of an availability as an operation that puts a body to the server. It shares
 * its failure type with `saveAvailability`, so a reducer can't tell the two failures apart by
 * type.
 */
import { ApiClient, Endpoints } from '@/foundation/api';
import { handle, operation } from '@/foundation/request';
import { saveAvailability } from '../state/availabilityWrites';
import { doctorCalendar, TOGGLE_ALL } from '../state/doctorCalendar';

export const updateAvailability = operation({
  type: 'UPDATE_DOCTOR_AVAILABILITY',
  names: { failure: saveAvailability.types.failure, toggle: TOGGLE_ALL },
  // The body is sent as text, so the caller has to serialize it first.
  run: (body: string) => ApiClient.putRequestData(Endpoints.UPDATE_DOCTOR_AVAILABILITY_URL, body),
});

export const unusedCalendarHandlers = [handle(updateAvailability, { changes: [doctorCalendar] })];
