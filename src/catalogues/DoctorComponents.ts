/** The doctor's views. */
export { MoreDoctor } from '@/features/home/components/MoreMenu';
export { DoctorSettings as Settings } from '@/features/accounts/screens/Settings';
export { DoctorAppointments as Appointment } from '@/features/appointments/screens/DoctorAppointments';
export { DoctorAppointmentCard as AppointmentCard } from '@/features/appointments/components/DoctorAppointmentCard';
export { DoctorAppointmentDetails as AppointmentDetails } from '@/features/appointments/screens/DoctorAppointmentDetails';
export { ReasonInputModal } from '@/features/appointments/components/ReasonInputModal';
export { ReferAppointmentModal } from '@/features/appointments/shared/ReferAppointmentModal';
