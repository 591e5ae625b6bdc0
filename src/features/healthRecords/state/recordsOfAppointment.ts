import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentId, GenericHealthRecord } from '@/records';

const type = 'FETCH_PATIENT_GENERIC_HEALTH_RECORDS_BY_APPOINTMENT_ID';

/** The health records that the patient has attached to one appointment. */
export const recordsOfAppointment = readOperation({
  type,
  names: { reset: `${type}_RESET` },
  field: 'patientGenericHealthRecords',
  run: (id: AppointmentId) =>
    ApiClient.getRequestData<GenericHealthRecord[]>(
      Endpoints.FETCH_PATIENT_GENERIC_HEALTH_RECORD_BY_APPOINTMENT_ID_URL + pathOf(id),
    ).then(usableList),
});

export const PatientGenericHealthRecordsByAppointmentIdReducer = requestSlice([recordsOfAppointment]);
