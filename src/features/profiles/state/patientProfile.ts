import { Endpoints } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { PatientProfile } from '@/records';
import { readProfile } from './profileRequests';

export const patientProfile = readOperation({
  type: 'FETCH_PATIENT_PROFILE',
  names: { reset: 'CLEAR_PATIENT_DATA' },
  field: 'patientProfile',
  run: () => readProfile<PatientProfile>(Endpoints.FETCH_PATIENT_PROFILE_URL),
});

export const PatientProfileReducer = requestSlice([patientProfile]);
