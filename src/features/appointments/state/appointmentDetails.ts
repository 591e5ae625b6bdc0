import { readOperation, requestSlice } from '@/foundation/request';
import { readAppointment } from './appointmentRequests';

/** The open appointment. A write that changes it names this read in `changes`, so that it is read again. */
export const appointmentDetails = readOperation({
  type: 'FETCH_APPOINTMENT_DETAILS_FOR_PATIENT',
  names: { reset: 'CLEAR_APPOINTMENT_DATA' },
  field: 'appointmentData',
  run: readAppointment,
  about: ({ appointmentId }) => `${appointmentId}`,
});

export const FetchAppointmentDetailsForPatientReducer = requestSlice([appointmentDetails]);
