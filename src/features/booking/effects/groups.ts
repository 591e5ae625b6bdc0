import { appointmentBookingSaga } from './appointmentBooking';
import { watchValidatePromoCode } from './promoCode';

export const bookingGroups = [appointmentBookingSaga, watchValidatePromoCode];
