export { PatientAppointmentCard as AppointmentCard } from '@/features/appointments/components/PatientAppointmentCard';
export { AppointmentLists as Appointments } from '@/features/appointments/components/AppointmentLists';
export { AppointmentDateStep } from '@/features/booking/components/AppointmentDateStep';
export { AppointmentSelectMode } from '@/features/booking/components/AppointmentSelectMode';
export { AppointmentSummary } from '@/features/booking/components/AppointmentSummary';
export { BookAppointmentModal } from '@/features/discovery/fixedNames/BookAppointmentModal';
export { BookClinicAppointment } from '@/features/booking/screens/BookClinicAppointment';
export { BookClinicAppointmentModal } from '@/features/booking/components/BookClinicAppointmentModal';
export { BookInstantAppointment } from '@/features/booking/screens/BookInstantAppointment';
export { BookOnlineAppointment } from '@/features/booking/screens/BookOnlineAppointment';
export { BookOnlineAppointmentDetailsStep } from '@/features/booking/components/BookOnlineAppointmentDetailsStep';
export { BookOnlineAppointmentSelectDateStep } from '@/features/booking/components/BookOnlineAppointmentSelectDateStep';
export { CategoryCard } from '@/components/CategoryCard';
export { CheckOut } from '@/features/booking/components/CheckOut';
export { ClinicAppointment } from '@/features/booking/screens/ClinicAppointment';
export { ClinicAppointmentsDetails } from '@/features/clinics/components/ClinicAppointmentsDetails';
export { ClinicCard } from '@/features/clinics/components/ClinicCard';
export { ClinicPatientType } from '@/features/booking/components/ClinicPatientType';
export { ClinicSelectDate } from '@/features/booking/components/ClinicSelectDate';
export { ClinicSelectTime } from '@/features/booking/components/ClinicSelectTime';
export { CreditAlertWalletModal } from '@/features/booking/fixedNames/CreditAlertWalletModal';
export { DoctorClinicCard } from '@/features/clinics/components/DoctorClinicCard';
export { DoctorFilter } from '@/features/discovery/shared/DoctorFilter';
export { DoctorReview } from '@/features/reviews/screens/DoctorReview';
export { DoctorsListing } from '@/features/discovery/screens/DoctorsListing';
export { PatientEncounterControls as EncounterControls } from '@/features/encounter/fixedNames/PatientEncounterControls';
export { HealthRecNav } from '@/features/healthRecords/components/HealthRecNav';
export { InstantSpecialities } from '@/features/instantRooms/screens/InstantSpecialities';
export { Instructions } from '@/features/appointments/screens/Instructions';
export { MentalHealth } from '@/features/discovery/screens/MentalHealth';
export { MorePatient } from '@/features/home/components/MoreMenu';
export { PayLaterAlertModal } from '@/features/booking/fixedNames/PayLaterAlertModal';
export { PersonalProfile } from '@/features/profiles/screens/PersonalProfile';
export { Profile } from '@/features/home/screens/Profile';
export {
  ReadyAppointment,
  ReadyAppointment as ApproachedCard,
  ReadyAppointment as UpcommingCard,
} from '@/features/home/components/ReadyAppointment';
export { SearchByClinic } from '@/features/clinics/screens/SearchByClinic';
export { SelectTime } from '@/features/booking/components/SelectTime';
export { Settings } from '@/features/accounts/screens/Settings';
export { Specialities } from '@/features/discovery/shared/Specialities';
export { TopUpSuccessfullModal } from '@/features/booking/components/TopUpSuccessfullModal';
export { WaitingListFeeModal } from '@/features/instantRooms/components/WaitingListFeeModal';
export { WaitingRoom } from '@/features/instantRooms/screens/WaitingRoom';
