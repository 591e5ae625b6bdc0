/*
 * Wires the calendar's two reads and three availability writes to the request layer and joins them
 * into one saga. Reads go through `handleLatest` and writes through `handle`, and each write names
 * `doctorCalendar` as what it changes.
 */
import { handle, handleLatest, together } from '@/foundation/request';
import { deleteAvailability, saveAvailability, updateAvailability } from '../state/availabilityWrites';
import { doctorCalendar, onlyAvailabilities } from '../state/doctorCalendar';

const changes = [doctorCalendar];

export const watchFetchDoctorCalendar = () => handleLatest(doctorCalendar);
export const watchfetchAvailabilities = () => handleLatest(onlyAvailabilities);
export const watchSaveDoctorAvailability = () => handle(saveAvailability, { changes });
export const watchUpdateDoctorAvailability = () => handle(updateAvailability, { changes });
export const watchDeleteDoctorAvailability = () => handle(deleteAvailability, { changes });

export const doctorCalendarSaga = together(
  watchFetchDoctorCalendar,
  watchfetchAvailabilities,
  watchSaveDoctorAvailability,
  watchUpdateDoctorAvailability,
  watchDeleteDoctorAvailability,
);
