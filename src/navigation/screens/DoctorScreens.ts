/** The doctor's own screens. */
export { DoctorAppointmentDetailsScreen as AppointmentDetailsScreen } from '@/features/appointments/screens/DoctorAppointmentDetailsScreen';
export { DoctorAppointmentsScreen as AppointmentScreen } from '@/features/appointments/screens/DoctorAppointmentsScreen';
export { DoctorInstantAppointmentScreen as StartInstantAppointment } from '@/features/instantRooms/screens/DoctorInstantAppointmentScreen';
export { MyClinicDetailsScreen } from '@/features/clinics/screens/MyClinicDetailsScreen';
export { MyClinicScreen } from '@/features/clinics/screens/MyClinicScreen';
export { ViewAllClinicsScreen } from '@/features/clinics/screens/ViewAllClinicsScreen';
export { ViewMyClinicScreen } from '@/features/clinics/screens/ViewMyClinicScreen';
export { DoctorHomeScreen as ProfileScreen } from '@/features/home/screens/DoctorHomeScreen';
export { DoctorEncounterScreen as EncounterScreen } from '@/features/encounter/screens/DoctorEncounterScreen';
