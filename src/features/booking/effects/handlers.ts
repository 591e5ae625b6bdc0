import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { patientLists } from '@/features/appointments/state/patientLists';
import { forgetClinicDoctors } from '@/features/clinics/state/forgetClinicDoctors';
import { patientProfile } from '@/features/profiles/state/patientProfile';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';
import { promoCode } from '../state/promoCode';

function* afterBooking(): SagaIterator {
  yield put(patientProfile.request());
  yield call(forgetClinicDoctors);
  yield call(deviceStorage.remove, 'promo');
}

export const bookingHandlers: Handlers = [
  handleLatest(doctorAvailabilities),
  handle(promoCode),
  handle(bookAppointment, { changes: patientLists, then: afterBooking }),
];
