/** The patient's own screens; guests browse some of them too. */
export { PatientAppointmentsScreen as AppointmentsScreen } from '@/features/appointments/screens/PatientAppointmentsScreen';
export { BookClinicAppointmentScreen } from '@/features/booking/screens/BookClinicAppointmentScreen';
export { BookOnlineAppointmentScreen } from '@/features/booking/screens/BookOnlineAppointmentScreen';
export { ClinicAppointmentScreen } from '@/features/booking/screens/ClinicAppointmentScreen';
export { ClinicSpecialityScreen } from '@/features/clinics/screens/ClinicSpecialityScreen';
export { DoctorFilterScreen } from '@/features/discovery/screens/DoctorFilterScreen';
export { DoctorReviewScreen } from '@/features/reviews/screens/DoctorReviewScreen';
export { InstructionScreen } from '@/features/appointments/screens/InstructionScreen';
export { MentalHealthAssessmentScreen } from '@/features/discovery/screens/MentalHealthAssessmentScreen';
export { MentalHealthScreen } from '@/features/discovery/screens/MentalHealthScreen';
export { MoreScreen } from '@/features/home/screens/MoreScreen';
export { PatientAppointmentDetailsScreen } from '@/features/appointments/screens/PatientAppointmentDetailsScreen';
export { PersonalProfileScreen } from '@/features/profiles/screens/PersonalProfileScreen';
export { ProfileScreen } from '@/features/home/screens/ProfileScreen';
export { SearchByClinicScreen } from '@/features/clinics/screens/SearchByClinicScreen';
export { SearchByDoctorScreen } from '@/features/clinics/screens/SearchByDoctorScreen';
export { SelectTimeScreen } from '@/features/booking/screens/SelectTimeScreen';
export { SpecialitiesScreen } from '@/features/discovery/screens/SpecialitiesScreen';
