import type { SagaIterator } from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';
import { watchAllDoctorsSaga } from '@/features/discovery/effects/doctorList';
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

export function* appointmentBookingSaga(): SagaIterator {
  yield all([
    call(watchAllDoctorsSaga),
    call(watchFetchDoctorAvailabilities),
    call(watchBookAppointmentSaga),
  ]);
}
