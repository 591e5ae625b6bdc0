import { doctorList } from '@/features/discovery/state/doctorList';
import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { promoCode } from '../state/promoCode';

const asked = () => ({ fetchFirstTimeAllDoctors: false });

export const AppointmentBookingReducer = requestSlice(
  [
    flagsOf(doctorList, 'allDoctors', {
      suffix: 'AllDoctors',
      fields: { allDoctorsError: 'errorMessageAllDoctors' },
    }),
    flagsOf(doctorAvailabilities, 'doctorAvailabilities', {
      fields: {
        isLoading: 'isAvailabilitiesLoading',
        success: 'successAvaibalities',
        error: 'errorAvaibalities',
        doctorAvailabilitiesError: 'errorMessageAvaibalities',
      },
      fetchFirstTime: false,
    }),
    outcomeOf(bookAppointment, 'bookAppointmentData', {
      fields: {
        isLoading: 'isBookAppointmentLoading',
        success: 'bookAppointmentSuccess',
        error: 'bookAppointmentError',
        bookAppointmentDataError: 'bookAppointmentErrorMessage',
      },
      fetchFirstTime: false,
    }),
  ],
  {
    on: {
      [doctorList.types.reset]: asked,
      [doctorList.types.toggle]: ({ errorMessageAllDoctors }) => ({ errorMessageAllDoctors, ...asked() }),
      [doctorAvailabilities.types.request]: asked,
      [doctorAvailabilities.types.success]: asked,
      [doctorAvailabilities.types.failure]: asked,
      [doctorAvailabilities.types.toggle]: ({ errorMessageAvaibalities }) => ({
        errorMessageAvaibalities,
        ...asked(),
      }),
      [bookAppointment.types.failure]: () => ({ bookAppointmentData: null }),
      [bookAppointment.types.toggle]: () => ({ bookAppointmentData: null }),
    },
  },
);

export const ValidatePromoCodeReducer = requestSlice(
  [outcomeOf(promoCode, 'validatePromoCode', { keepsFailure: true })],
  {
    on: {
      [promoCode.types.success]: () => ({ validatePromoCodeError: null }),
      [promoCode.types.failure]: () => ({ validatePromoCode: null }),
    },
  },
);
