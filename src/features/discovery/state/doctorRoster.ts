/** Whole lists of doctors. No screen shows them: the searches go by pages. */
import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';

/**
 * The answer is typed as unknown, so whoever reads the list has to check its shape first.
 */
export const doctorRoster = operation({
  type: 'GET_ALL_DOCTORS',
  field: 'allDoctors',
  run: ({ availability }: { availability: string | number | boolean }) =>
    ApiClient.getRequestData<unknown>(
      withQuery(Endpoints.GET_ALL_AVAILABLE_OR_NOT_AVAILABLE_DOCTORS_URL, { availability }),
    ),
});

/**
 * It shares a slice with doctorRoster, so its field and suffix keep the two apart. Its error is
 * kept under allDoctorsErrorClinic, which doesn't follow the pattern of the field's name.
 */
export const clinicDoctorRoster = operation({
  type: 'GET_ALL_CLINIC_DOCTORS',
  names: { reset: 'GET_ALL_CLINIC_DOCTORS_RESET' },
  field: 'allDoctorsClinic',
  suffix: 'Clinic',
  fields: { allDoctorsClinicError: 'allDoctorsErrorClinic' },
  // Takes no criteria and goes without authorisation, unlike the roster above.
  run: () =>
    ApiClient.getRequestDataWithoutAuth<unknown>(
      withQuery(Endpoints.FETCH_ALL_CLINICAL_DOCTORS, { status: 1 }),
    ),
});

export const GetAllDoctorsReducer = requestSlice([doctorRoster, clinicDoctorRoster]);
