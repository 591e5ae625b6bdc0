/** The patient's own screens; guests browse some of them too. */
export { PatientAppointmentsScreen as AppointmentsScreen } from '@/features/appointments/screens/PatientAppointmentsScreen';
export { BookOnlineAppointmentScreen } from '@/features/booking/screens/BookOnlineAppointmentScreen';
export { DoctorFilterScreen } from '@/features/discovery/screens/DoctorFilterScreen';
export { DoctorReviewScreen } from '@/features/reviews/screens/DoctorReviewScreen';
export { InstructionScreen } from '@/features/appointments/screens/InstructionScreen';
export { MentalHealthAssessmentScreen } from '@/features/discovery/screens/MentalHealthAssessmentScreen';
export { MentalHealthScreen } from '@/features/discovery/screens/MentalHealthScreen';
export { MoreScreen } from '@/features/home/screens/MoreScreen';
export { PatientAppointmentDetailsScreen } from '@/features/appointments/screens/PatientAppointmentDetailsScreen';
export { PersonalProfileScreen } from '@/features/profiles/screens/PersonalProfileScreen';
export { SelectTimeScreen } from '@/features/booking/screens/SelectTimeScreen';
export { SpecialitiesScreen } from '@/features/discovery/screens/SpecialitiesScreen';
