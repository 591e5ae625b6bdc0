import { operation, readOperation, requestSlice } from '@/foundation/request';
import type { AppointmentDTO } from '@/records';
import { readAppointment } from './appointmentRequests';

/** The one open appointment, of either role. A write that changes it names it in `changes`. */
export const appointmentDetails = readOperation({
  type: 'FETCH_APPOINTMENT_DETAILS_FOR_PATIENT',
  names: { reset: 'CLEAR_APPOINTMENT_DATA' },
  field: 'appointmentData',
  run: readAppointment,
  // A push gives the id as text.
  about: ({ appointmentId }) => `${appointmentId}`,
});

/** Replaces the open appointment without moving the flags of `appointmentDetails`. */
export const appointmentRefresh = operation({
  type: 'UPDATE_APPOINTMENT_DETAILS_FOR_PATIENT_VIEW',
  names: {
    toggle: 'UPDATE_APPOINTMENT_DETAILS_FOR_PATIENT_SUCCESS_OR_ERROR_TOGGLE',
    reset: appointmentDetails.types.reset,
  },
  field: 'appointmentData',
  run: readAppointment,
});

const notRefreshing = { isLoadingUpdating: false, errorUpdating: false, successUpdating: false };

export const FetchAppointmentDetailsForPatientReducer = requestSlice([appointmentDetails], {
  initial: notRefreshing,
  on: {
    [appointmentDetails.types.reset]: () => notRefreshing,
    [appointmentRefresh.types.request]: () => ({ isLoadingUpdating: true }),
    [appointmentRefresh.types.success]: ({ appointmentData }, { payload }: { payload: AppointmentDTO }) => ({
      isLoadingUpdating: false,
      successUpdating: true,
      // Another appointment may have been opened in the meantime.
      appointmentData: appointmentData?.appointmentId === payload.appointmentId ? payload : appointmentData,
    }),
    [appointmentRefresh.types.failure]: () => ({ isLoadingUpdating: false, errorUpdating: true }),
    [appointmentRefresh.types.toggle]: () => ({ ...notRefreshing, appointmentDataError: null }),
  },
});
