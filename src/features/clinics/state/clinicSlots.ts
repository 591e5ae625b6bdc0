import { slotsUrl, type SlotWindow } from '@/features/discovery/state/slotWindow';
import { ApiClient, usableList, withQuery } from '@/foundation/api';
import { readOperation, requestSlice } from '@/foundation/request';
import type { ClinicId, PatientAvailabilitySlot } from '@/records';

export interface ClinicSlotWindow extends SlotWindow {
  /** If it is left out, the slots are those at all of the doctor's clinics. */
  clinicId?: ClinicId;
}

export const clinicSlots = readOperation({
  type: 'FETCH_DOCTOR_DATA_FOR_PATIENT_CLINIC',
  names: { reset: 'FETCH_DOCTOR_DATA_FOR_PATIENT_RESET_CLINIC' },
  field: 'doctorDataClinic',
  run: ({ clinicId, ...window }: ClinicSlotWindow) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(
      withQuery(slotsUrl(window), { filter: 'clinic', clinicId }),
    ).then(usableList),
  // An answer is about a doctor's month. `start` does not count: for the current month it is the time of asking.
  about: ({ doctorId, clinicId, end }) => `${doctorId} ${clinicId} ${end}`,
});

export const FetchDoctorDataForPatientClinicReducer = requestSlice([clinicSlots]);
