/*
 * Lists the handlers for the clinic requests, reads first and then the two writes. A read goes
 * through handleLatest, a write through handle.
 */
import { doctorCalendar } from '@/features/calendar/state/doctorCalendar';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { clinicCities } from '../state/clinicCities';
import { clinicDirectory } from '../state/clinicDirectory';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from '../state/clinicDoctors';
import { clinicSlots } from '../state/clinicSlots';
import { clinicSpecialities } from '../state/clinicSpecialities';
import {
  addClinicForDoctor,
  doctorClinics,
  newClinics,
  updateDoctorClinicStatus,
} from '../state/memberships';

/**
 * For a write, `changes` names the reads whose data it alters. Adding a clinic affects both the
 * doctor's own clinics and the new ones, so both are named.
 */
export const clinicsHandlers: Handlers = [
  handleLatest(clinicDirectory),
  handleLatest(clinicSpecialities),
  handleLatest(clinicCities),
  handleLatest(doctorsOfClinic),
  handleLatest(doctorsOfSpeciality),
  handleLatest(doctorsOfAllClinics),
  handleLatest(clinicSlots),
  handleLatest(doctorClinics),
  handleLatest(newClinics),
  handle(addClinicForDoctor, { changes: [doctorClinics, newClinics] }),
  // The calendar lists the clinics where the doctor can offer hours. Leaving one removes the hours there.
  handle(updateDoctorClinicStatus, { changes: [doctorClinics, doctorCalendar] }),
];
