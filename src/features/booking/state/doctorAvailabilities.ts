import { ApiClient, Endpoints, pathOf, usableList } from '@/foundation/api';
import { readOperation } from '@/foundation/request';
import type { PatientAvailabilitySlot } from '@/records';
import type { SlotWindow } from '../types';

export const doctorAvailabilities = readOperation({
  type: 'FETCH_DOCTOR_AVAILABILITIES',
  names: { toggle: 'FETCH_DOCTOR_AVAILABILITIES_TOGGLE' },
  field: 'doctorAvailabilities',
  fetchFirstTime: false,
  fields: {
    isLoading: 'isAvailabilitiesLoading',
    success: 'successAvaibalities',
    error: 'errorAvaibalities',
    doctorAvailabilitiesError: 'errorMessageAvaibalities',
  },
  run: ({ data: { doctorId, start, end } }: { data: SlotWindow }) =>
    ApiClient.getRequestData<PatientAvailabilitySlot[]>(
      Endpoints.FETCH_DOCTOR_AVAILABILITIES_FOR_PATIENT_URL + pathOf(doctorId, start, end),
    ).then(usableList),
  // A doctor's month, whether from its first day or from now.
  about: ({ data }) => `${data.doctorId} ${data.end}`,
});
