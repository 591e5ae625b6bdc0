import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { usableList } from '@/foundation/api/usable';
import { notSignedIn, operation, withFieldNames } from '@/foundation/request';
import type { PatientAvailabilitySlot } from '@/records';
import type { SlotWindow } from '../types';

export const doctorAvailabilities = withFieldNames(
  operation({
    type: 'FETCH_DOCTOR_AVAILABILITIES',
    names: { toggle: 'FETCH_DOCTOR_AVAILABILITIES_TOGGLE' },
    field: 'doctorAvailabilities',
    first: false,
    run: async ({ data: { doctorId, start, end } }: { data: SlotWindow }) => {
      const slots = await ApiClient.getRequestData<PatientAvailabilitySlot[]>(
        Endpoints.FETCH_DOCTOR_AVAILABILITIES_FOR_PATIENT_URL + pathOf(doctorId, start, end),
      );
      return slots === notSignedIn ? slots : usableList(slots);
    },
  }),
  {
    isLoading: 'isAvailabilitiesLoading',
    success: 'successAvaibalities',
    error: 'errorAvaibalities',
    doctorAvailabilitiesError: 'errorMessageAvaibalities',
  },
);

export const fetchDoctorAvailabilitiesAction = (data: SlotWindow) => doctorAvailabilities.request({ data });
export const {
  success: fetchDoctorAvailabilitiesSuccessAction,
  failure: fetchDoctorAvailabilitiesErrorAction,
  toggle: fetchDoctorAvailabilitiesToggleAction,
  reset: resetDoctorAvailabilitiesAction,
} = doctorAvailabilities;
