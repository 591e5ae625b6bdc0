import { doctorListFields } from '@/features/discovery/state/doctorList';
import { requestSlice } from '@/foundation/request';
import type { SlotWindow } from '../types';
import { bookAppointment } from './bookAppointment';
import { doctorAvailabilities } from './doctorAvailabilities';

export const AppointmentBookingReducer = requestSlice([doctorAvailabilities, bookAppointment], {
  initial: {
    ...doctorListFields.initial,
    /** The doctor and the month that `doctorAvailabilities` belongs to. */
    availabilitiesWindow: null as SlotWindow | null,
  },
  on: {
    ...doctorListFields.on,
    // A month that is read again keeps its slots meanwhile; another month or doctor starts without any.
    [doctorAvailabilities.types.request]: (
      { availabilitiesWindow: held },
      { payload: { data: asked } }: { payload: { data: SlotWindow } },
    ) => ({
      fetchFirstTimeAllDoctors: false,
      availabilitiesWindow: asked,
      ...((held?.doctorId !== asked.doctorId || held.end !== asked.end) && { doctorAvailabilities: null }),
    }),
    [bookAppointment.types.failure]: () => ({ bookAppointmentData: null }),
    [bookAppointment.types.toggle]: () => ({ bookAppointmentData: null }),
  },
});
