/** The doctor's own screens. */
export { DoctorAppointmentDetailsScreen as AppointmentDetailsScreen } from '@/features/appointments/screens/DoctorAppointmentDetailsScreen';
export { DoctorAppointmentsScreen as AppointmentScreen } from '@/features/appointments/screens/DoctorAppointmentsScreen';
