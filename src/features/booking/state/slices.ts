export { AppointmentBookingReducer } from './AppointmentBookingReducer';
export { ValidatePromoCodeReducer } from './promoCode';
