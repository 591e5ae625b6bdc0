import { operation, withFieldNames } from '@/foundation/request';
import { bookOnce } from './bookOnce';

export const bookAppointment = withFieldNames(
  operation({ type: 'BOOK_APPOINTMENT', field: 'bookAppointmentData', first: false, run: bookOnce }),
  {
    isLoading: 'isBookAppointmentLoading',
    success: 'bookAppointmentSuccess',
    error: 'bookAppointmentError',
    bookAppointmentDataError: 'bookAppointmentErrorMessage',
  },
);

export const {
  request: bookAppointmentAction,
  success: bookAppointmentSuccessAction,
  failure: bookAppointmentErrorAction,
  toggle: bookAppointmentSuccessOrErrorToggleAction,
} = bookAppointment;
