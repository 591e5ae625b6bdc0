import { readAllAbout, type AllAboutPatient } from '@/features/appointments/state/doctorView';
import { readOperation, requestSlice } from '@/foundation/request';
import type { PatientId } from '@/records';

/** The health records of the doctor's current patient. Asking for the next patient's drops them at once. */
export const currentPatientRecords = readOperation({
  type: 'FETCH_PATIENT_DATA_FOR_DOCTOR_VIEW_INSTANT_APPOINTMENT',
  field: 'patientData',
  about: ({ patientId }) => patientId ?? '',
  run: async ({ patientId }: { patientId?: PatientId | null }): Promise<AllAboutPatient | object> =>
    patientId ? readAllAbout(patientId) : {},
});

export const FetchPatientDataForDoctorViewInstantAppointmentReducer = requestSlice([currentPatientRecords]);
