/*
 * Gives the creators of three operations the names under which the rest of the app dispatches
 * them. They are taken from the operation objects as they are, so an action made here has the type
 * that its operation defines.
 */
import type { SlotWindow } from '@/features/discovery/state/slotWindow';
import { bookAppointment } from './bookAppointment';
import { doctorAvailabilities } from './doctorAvailabilities';
import { promoCode } from './promoCode';

export const {
  request: bookAppointmentAction,
  success: bookAppointmentSuccessAction,
  failure: bookAppointmentErrorAction,
  toggle: bookAppointmentSuccessOrErrorToggleAction,
} = bookAppointment;

export const {
  success: fetchDoctorAvailabilitiesSuccessAction,
  failure: fetchDoctorAvailabilitiesErrorAction,
  toggle: fetchDoctorAvailabilitiesToggleAction,
} = doctorAvailabilities;

export const {
  request: validatePromoCodeAction,
  success: validatePromoCodeSuccessAction,
  failure: validatePromoCodeErrorAction,
  toggle: validatePromoCodeSuccessAndErrorToggleAction,
} = promoCode;

/**
 * Wraps the window in `data`, because the operation's `run` and `about` both take it from there.
 */
export const fetchDoctorAvailabilitiesAction = (data: SlotWindow) => doctorAvailabilities.request({ data });
