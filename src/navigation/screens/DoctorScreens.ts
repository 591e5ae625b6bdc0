/** The doctor's own screens. */
export { DoctorAppointmentDetailsScreen as AppointmentDetailsScreen } from '@/features/appointments/screens/DoctorAppointmentDetailsScreen';
export { DoctorAppointmentsScreen as AppointmentScreen } from '@/features/appointments/screens/DoctorAppointmentsScreen';
export { AddCertificationScreen } from '@/features/profiles/screens/AddCertificationScreen';
export { AddPrimary } from '@/features/profiles/screens/AddPrimary';
export { AddSubSpecialityScreen } from '@/features/profiles/screens/AddSubSpecialityScreen';
export { CertificationsScreen } from '@/features/profiles/screens/CertificationsScreen';
export { DoctorPersonalProfileScreen } from '@/features/profiles/screens/DoctorPersonalProfileScreen';
export { PrimarySpecialityScreen } from '@/features/profiles/screens/PrimarySpecialityScreen';
export { ProfessionalProfileScreen } from '@/features/profiles/screens/ProfessionalProfileScreen';
export { SubSpecialityScreen } from '@/features/profiles/screens/SubSpecialityScreen';
export { UpdateCertificationsScreen } from '@/features/profiles/screens/UpdateCertificationsScreen';
export { UpdatePrimary } from '@/features/profiles/screens/UpdatePrimary';
export { UpdateSubSpecialityScreen } from '@/features/profiles/screens/UpdateSubSpecialityScreen';
