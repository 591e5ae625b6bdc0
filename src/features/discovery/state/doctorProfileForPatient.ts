import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorId } from '@/records';

export const doctorProfileForPatient = readOperation({
  type: 'FETCH_DOCTOR_PROFILE_FOR_PATIENT',
  field: 'doctorProfile',
  run: ({ doctorId }: { doctorId: DoctorId }) =>
    ApiClient.getRequestData<DoctorDTO>(Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + pathOf(doctorId)),
});

export const DoctorProfileForPatientReducer = requestSlice([doctorProfileForPatient]);
