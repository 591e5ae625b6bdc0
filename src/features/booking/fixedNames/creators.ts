import type { SlotWindow } from '@/features/discovery/state/slotWindow';
import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { promoCode } from '../state/promoCode';

export const bookingCreators = {
  ...creatorsOf('bookAppointment', bookAppointment),
  fetchDoctorAvailabilitiesAction: (data: SlotWindow) => doctorAvailabilities.request({ data }),
  ...creatorsOf('fetchDoctorAvailabilities', doctorAvailabilities, {
    request: null,
    toggle: 'fetchDoctorAvailabilitiesToggleAction',
  }),
  ...creatorsOf('validatePromoCode', promoCode, { toggle: 'validatePromoCodeSuccessAndErrorToggleAction' }),
};
