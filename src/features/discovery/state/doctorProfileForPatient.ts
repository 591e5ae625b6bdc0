/*
 * Reads a doctor's profile alone into a slice of its own, from the same address as the doctor's
 * page but through getRequestData, where that page uses the variant without authorisation.
 */
import { ApiClient, Endpoints, pathOf, usableRecord } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { DoctorDTO, DoctorId } from '@/records';

export const doctorProfileForPatient = readOperation({
  type: 'FETCH_DOCTOR_PROFILE_FOR_PATIENT',
  field: 'doctorProfile',
  async run({ doctorId }: { doctorId: DoctorId }) {
    const url = Endpoints.FETCH_DOCTOR_PROFILE_FOR_PATIENT_URL + pathOf(doctorId);
    return usableRecord('id', await ApiClient.getRequestData<DoctorDTO>(url));
  },
});

export const DoctorProfileForPatientReducer = requestSlice([doctorProfileForPatient]);
