import { doctorList } from '@/features/discovery/state/doctorList';
import { requestSlice } from '@/foundation/request';
import { bookAppointment } from './bookAppointment';
import { doctorAvailabilities } from './doctorAvailabilities';

export const AppointmentBookingReducer = requestSlice([doctorList, doctorAvailabilities, bookAppointment], {
  on: {
    [doctorList.types.reset]: () => ({ fetchFirstTimeAllDoctors: false }),
    [doctorAvailabilities.types.request]: () => ({ fetchFirstTimeAllDoctors: false }),
    [bookAppointment.types.failure]: () => ({ bookAppointmentData: null }),
    [bookAppointment.types.toggle]: () => ({ bookAppointmentData: null }),
  },
});
