export { DoctorHome as Profile } from '@/features/home/screens/DoctorHome';
export { MoreDoctor } from '@/features/home/components/MoreMenu';
export { DoctorSettings as Settings } from '@/features/accounts/screens/Settings';
export { AppointmentLists as Appointment } from '@/features/appointments/components/AppointmentLists';
export { DoctorAppointmentCard as AppointmentCard } from '@/features/appointments/components/DoctorAppointmentCard';
export { DoctorAppointmentDetails as AppointmentDetails } from '@/features/appointments/screens/DoctorAppointmentDetails';
export { AddPrescription } from '@/features/clinicalNotes/screens/AddPrescription';
export { DoctorPrescription } from '@/features/clinicalNotes/screens/DoctorPrescription';
export { DoctorPrescriptionCard } from '@/features/clinicalNotes/components/DoctorPrescriptionCard';
export { ReasonInputModal } from '@/features/appointments/components/ReasonInputModal';
export { ReferAppointmentModal } from '@/features/appointments/shared/ReferAppointmentModal';
export { InstantAppointment } from '@/features/instantRooms/screens/InstantAppointment';
export { PatientListItem } from '@/features/instantRooms/components/PatientListItem';
export { CalendarNavigator } from '@/features/calendar/screens/CalendarNavigator';
export { DoctorCalendar } from '@/features/calendar/screens/DoctorCalendar';
export { ViewClinicCard } from '@/features/clinics/components/ViewClinicCard';
export { MyClinic } from '@/features/clinics/screens/MyClinic';
export { ViewMyClinic as ViewAllClinics, ViewMyClinic } from '@/features/clinics/screens/ViewMyClinic';
export {
  AddSpeciality as AddPrimarySpeciality,
  AddSpeciality as AddSubSpeciality,
} from '@/features/profiles/screens/AddSpeciality';
export { Certification } from '@/features/profiles/screens/Certification';
export {
  CertificationForm as AddCertifications,
  CertificationForm as UpdateCertifications,
} from '@/features/profiles/screens/CertificationForm';
export { CertificationImageModal } from '@/features/profiles/components/CertificationImageModal';
export { DoctorPersonalProfile as PersonalProfile } from '@/features/profiles/screens/DoctorPersonalProfile';
export { ProfessionalProfileOptions } from '@/features/profiles/screens/ProfessionalProfileOptions';
export {
  SpecialityList as PrimarySpeciality,
  SpecialityList as SubSpeciality,
} from '@/features/profiles/screens/SpecialityList';
export {
  UpdateSpeciality as UpdatePrimarySpeciality,
  UpdateSpeciality as UpdateSubSpeciality,
} from '@/features/profiles/screens/UpdateSpeciality';
export { EncounterControls } from '@/features/encounter/fixedNames/EncounterControls';
