/*
 * Joins the handlers of the clinic reads into one saga. They are reads alone, so none names other
 * data that it changes; the writes are with the memberships.
 */
import { handleLatest, together } from '@/foundation/request';
import { clinicCities } from '../state/clinicCities';
import { clinicDirectory } from '../state/clinicDirectory';
import { doctorsOfAllClinics, doctorsOfClinic, doctorsOfSpeciality } from '../state/clinicDoctors';
import { clinicSlots } from '../state/clinicSlots';
import { clinicSpecialities } from '../state/clinicSpecialities';

/**
 * A read that is missing here has no handler in this saga.
 */
export const clinicSearchesSaga = together(
  () => handleLatest(clinicDirectory),
  () => handleLatest(clinicSpecialities),
  () => handleLatest(clinicCities),
  () => handleLatest(doctorsOfClinic),
  () => handleLatest(doctorsOfSpeciality),
  () => handleLatest(doctorsOfAllClinics),
  () => handleLatest(clinicSlots),
);
