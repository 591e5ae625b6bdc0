import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { handle, handleLatest } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { fetchPatientProfileAction } from '@/store/actions';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';

function* afterBooking(): SagaIterator {
  yield put(fetchPatientProfileAction());
  yield call(deviceStorage.remove, 'promo');
}

export const watchFetchDoctorAvailabilities = () => handleLatest(doctorAvailabilities);
export const watchBookAppointmentSaga = () => handle(bookAppointment, afterBooking);
