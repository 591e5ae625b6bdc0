import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { patientLists } from '@/features/appointments/state/patientLists';
import { forgetClinicDoctors } from '@/features/clinics/state/forgetClinicDoctors';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { patientPaymentHistory } from '@/features/wallet/state/paymentHistory';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { promoCode } from '../state/promoCode';

function* afterBooking(): SagaIterator {
  yield call(forgetClinicDoctors);
  yield call(deviceStorage.remove, 'promo');
}

export const bookingHandlers: Handlers = [
  handleLatest(doctorAvailabilities),
  handle(promoCode),
  handle(bookAppointment, {
    // The profile carries the balances.
    changes: [...patientLists, patientProfile, patientPaymentHistory],
    then: afterBooking,
  }),
];
