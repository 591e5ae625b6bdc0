/*
 * Reads the specialities that clinics offer, with a doctor count for each, and keeps them in a
 * slice of their own. The request takes no arguments and needs no sign-in.
 */
import { ApiClient, Endpoints, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { SpecialityWithDoctorCount } from '@/records';

export const clinicSpecialities = readOperation({
  type: 'GET_ALL_SPECIALITIES_FOR_CLINIC_WITH_DOCTOR_COUNT',
  field: 'allSpecialities',
  run: () =>
    ApiClient.getRequestDataWithoutAuth<SpecialityWithDoctorCount[]>(
      Endpoints.GET_ALL_CLINICS_SPECIALITIES_URL,
    ).then(usableList),
});

export const GetAllClinicSpecialitiesReducer = requestSlice([clinicSpecialities]);
