import { Endpoints } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { PatientProfile } from '@/records';
import { readProfile } from './profileRequests';

export const patientProfile = operation({
  type: 'FETCH_PATIENT_PROFILE',
  names: { reset: 'CLEAR_PATIENT_DATA' },
  field: 'patientProfile',
  run: () => readProfile<PatientProfile>(Endpoints.FETCH_PATIENT_PROFILE_URL),
});

export const {
  request: fetchPatientProfileAction,
  success: fetchPatientProfileSuccessAction,
  failure: fetchPatientProfileErrorAction,
  toggle: fetchPatientProfileSuccessOrErrorToggleAction,
  reset: clearPatientData,
} = patientProfile;

export const PatientProfileReducer = requestSlice([patientProfile], {
  on: { [patientProfile.types.toggle]: () => ({ fetchFirstTime: false }) },
});
