import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorId } from '@/records';

export const doctorProfileForPatient = operation({
  type: 'FETCH_DOCTOR_PROFILE_FOR_PATIENT',
  field: 'doctorProfile',
  run: ({ doctorId }: { doctorId: DoctorId }) =>
    ApiClient.getRequestData<DoctorDTO>(Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + pathOf(doctorId)),
});

export const {
  request: fetchDoctorProfileForPatientAction,
  success: fetchDoctorProfileForPatientSuccessAction,
  failure: fetchDoctorProfileForPatientErrorAction,
  toggle: fetchDoctorProfileForPatientSuccessOrErrorToggleAction,
} = doctorProfileForPatient;

export const DoctorProfileForPatientReducer = requestSlice([doctorProfileForPatient]);
