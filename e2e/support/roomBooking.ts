import type { RouteParams } from '@/foundation/routes';
import type { AppointmentPayingMethod, DoctorId } from '@/records';

/** The parameters with which the checkout opens the waiting room. Opening it with these books a place. */
export const roomBooking = (
  doctorId: DoctorId,
  problemDes: string,
  isPromo: AppointmentPayingMethod = 0,
): RouteParams['StartInstantAppointment'] => ({
  pusherData: {
    channel_name: `presence-${doctorId}`,
    problemDes,
    initialStatus: 'pending',
    isNewAppointment: true,
    isPromo,
    promoMeta: '{"promoCode":null,"platform":2}',
  },
});
