import { readOperation, requestSlice } from '@/foundation/request';
import { readAppointment } from './appointmentRequests';

/** The appointment that a patient or doctor has open. A write that changes it names this read in `changes`. */
export const appointmentDetails = readOperation({
  type: 'FETCH_APPOINTMENT_DETAILS_FOR_PATIENT',
  names: { reset: 'CLEAR_APPOINTMENT_DATA' },
  field: 'appointmentData',
  run: readAppointment,
  // The id is a text if it comes from a push, and else a number.
  about: ({ appointmentId }) => `${appointmentId}`,
});

export const FetchAppointmentDetailsForPatientReducer = requestSlice([appointmentDetails]);
