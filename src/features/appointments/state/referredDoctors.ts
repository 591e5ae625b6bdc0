import { ApiClient, Endpoints } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';

export const referredDoctors = readOperation({
  type: 'FETCH_REFERRED_DOCTOR_FOR_PATIENT',
  field: 'referredDoctors',
  run: ({ data }: { data: object }) =>
    ApiClient.postRequestData(Endpoints.GET_REFERRED_DOCTORS_URL, JSON.stringify(data)),
});

export const FetchReferredDoctorsForPatientReducer = requestSlice([referredDoctors]);
