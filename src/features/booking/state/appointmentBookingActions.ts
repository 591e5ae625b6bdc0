/** The creators of `AppointmentBookingReducer`, whose three operations each have a file of their own. */
export {
  fetchAllDoctorsAction,
  fetchAllDoctorsErrorAction,
  fetchAllDoctorsSuccessAction,
  fetchAllDoctorsSuccessOrErrorToggleAction,
  resetAllDoctorsAction,
} from '@/features/discovery/state/doctorList';
export {
  bookAppointmentAction,
  bookAppointmentErrorAction,
  bookAppointmentSuccessAction,
  bookAppointmentSuccessOrErrorToggleAction,
} from './bookAppointment';
export {
  fetchDoctorAvailabilitiesAction,
  fetchDoctorAvailabilitiesErrorAction,
  fetchDoctorAvailabilitiesSuccessAction,
  fetchDoctorAvailabilitiesToggleAction,
  resetDoctorAvailabilitiesAction,
} from './doctorAvailabilities';
