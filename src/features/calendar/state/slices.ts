export { DoctorCalendarReducer } from './DoctorCalendarReducer';
