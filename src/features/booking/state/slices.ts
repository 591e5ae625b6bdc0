export { AppointmentBookingReducer } from './AppointmentBookingReducer';
