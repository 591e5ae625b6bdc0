import { doctorCalendar } from '@/features/calendar/state/doctorCalendar';
import { handle, handleLatest, together } from '@/foundation/request';
import {
  addClinicForDoctor,
  doctorClinics,
  newClinics,
  updateDoctorClinicStatus,
} from '../state/memberships';

export const membershipsSaga = together(
  () => handleLatest(doctorClinics),
  () => handleLatest(newClinics),
  () => handle(addClinicForDoctor, { changes: [doctorClinics, newClinics] }),
  // The calendar holds the clinics on offer for a new window, and leaving closes the windows at that clinic.
  () => handle(updateDoctorClinicStatus, { changes: [doctorClinics, doctorCalendar] }),
);
