import { readOperation, requestSlice } from '@/foundation/request';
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

export const FetchAppointmentDetailsForPatientReducer = requestSlice([appointmentDetails]);
