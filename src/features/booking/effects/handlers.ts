import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { patientLists } from '@/features/appointments/state/patientLists';
import { listsWithSlots } from '@/features/clinics/state/listsWithSlots';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { bookAppointment, type Booked } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { lastLook } from '../state/lastLook';
import { promoCode } from '../state/promoCode';
import type { BookAppointmentRequest } from '../state/types';

function* afterBooking(_: Booked, { data, promoCode: used }: BookAppointmentRequest): SagaIterator {
  // A free visit uses no promo code, so a code that came with a link is kept for the next visit.
  if (used !== '' || data.fee !== 0) yield call(deviceStorage.remove, 'promo');
}

export const bookingHandlers: Handlers = [
  handleLatest(doctorAvailabilities),
  handle(promoCode),
  handle(lastLook),
  handle(bookAppointment, {
    // The balances are a part of the profile.
    changes: [...patientLists, ...listsWithSlots, patientProfile, patientPaymentHistory],
    then: afterBooking,
  }),
];
