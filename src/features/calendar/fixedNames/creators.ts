/*
 * Collects the calendar's action creators in one object under fixed names. Most come from
 * `creatorsOf`, which gets a name, an operation and overrides for single creators, either null or
 * another name. The update action is taken straight from the `request` of its operation.
 */
import { doctorAvailabilities } from '@/features/booking/state/doctorAvailabilities';
import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { deleteAvailability, saveAvailability } from '../state/availabilityWrites';
import { doctorCalendar, onlyAvailabilities } from '../state/doctorCalendar';
import { updateAvailability } from './operations';

export const calendarCreators = {
  updateDoctorAvailabilityAction: updateAvailability.request,
  ...creatorsOf('fetchDoctorCalendar', doctorCalendar, { toggle: null }),
  ...creatorsOf('fetchAvailabilities', onlyAvailabilities, { toggle: null }),
  ...creatorsOf('fetchDoctorAvailabilitiesById', doctorAvailabilities, { request: null, toggle: null }),
  ...creatorsOf('saveDoctorAvailability', saveAvailability, {
    toggle: 'doctorAvailabilityCalendarToggleAllAction',
  }),
  ...creatorsOf('deleteDoctorAvailability', deleteAvailability, { toggle: null }),
};
