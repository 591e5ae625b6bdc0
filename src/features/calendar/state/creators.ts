/*
 * Gives the action creators of the calendar's operations the names that callers use. Each
 * operation builds its own creators, and the destructuring here only renames them.
 */
import { deleteAvailability, saveAvailability, updateAvailability } from './availabilityWrites';
import { doctorCalendar, onlyAvailabilities } from './doctorCalendar';

export const {
  request: fetchDoctorCalendarAction,
  success: fetchDoctorCalendarSuccessAction,
  failure: fetchDoctorCalendarErrorAction,
} = doctorCalendar;

export const {
  request: fetchAvailabilitiesAction,
  success: fetchAvailabilitiesSuccessAction,
  failure: fetchAvailabilitiesErrorAction,
} = onlyAvailabilities;

/**
 * One `toggle` is enough, because the operations that name it share the action type `TOGGLE_ALL`.
 */
export const {
  request: saveDoctorAvailabilityAction,
  success: saveDoctorAvailabilitySuccessAction,
  failure: saveDoctorAvailabilityErrorAction,
  toggle: doctorAvailabilityCalendarToggleAllAction,
} = saveAvailability;

/**
 * The success payload is the id of the deleted entry, by which the reducer removes it.
 */
export const {
  request: deleteDoctorAvailabilityAction,
  success: deleteDoctorAvailabilitySuccessAction,
  failure: deleteDoctorAvailabilityErrorAction,
} = deleteAvailability;

export const updateDoctorAvailabilityAction = updateAvailability.request;
