import { ApiClient, Endpoints, pathOf, usableList, withQuery } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { ClinicId, DoctorId, PatientAvailabilitySlot, ServerDateTime } from '@/records';

interface ClinicSlotWindow {
  doctorId: DoctorId;
  start: ServerDateTime;
  end: ServerDateTime;
  /** Without one: at all of the doctor's clinics. */
  clinicId?: ClinicId;
}

export const clinicSlots = readOperation({
  type: 'FETCH_DOCTOR_DATA_FOR_PATIENT_CLINIC',
  names: { reset: 'FETCH_DOCTOR_DATA_FOR_PATIENT_RESET_CLINIC' },
  field: 'doctorDataClinic',
  fields: { doctorDataClinicError: 'doctorDataError' },
  run: ({ doctorId, start, end, clinicId }: ClinicSlotWindow) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(
      withQuery(Endpoints.FETCH_DOCTOR_AVAILABILITIES_FOR_PATIENT_URL + pathOf(doctorId, start, end), {
        filter: 'clinic',
        clinicId,
      }),
    ).then(usableList),
  // A doctor's month, whether from its first day or from now.
  about: ({ doctorId, clinicId, end }) => `${doctorId} ${clinicId} ${end}`,
});

export const FetchDoctorDataForPatientClinicReducer = requestSlice([clinicSlots]);
