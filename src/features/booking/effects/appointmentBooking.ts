import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { patientLists } from '@/features/appointments/state/patientLists';
import { forgetClinicDoctors } from '@/features/clinics/state/forgetClinicDoctors';
import { doctorList } from '@/features/discovery/state/doctorList';
import { handle, handleLatest, together } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { fetchPatientProfileAction } from '@/store/actions';
import { bookAppointment } from '../state/bookAppointment';
import { doctorAvailabilities } from '../state/doctorAvailabilities';

function* afterBooking(): SagaIterator {
  yield put(fetchPatientProfileAction());
  yield call(forgetClinicDoctors);
  yield call(deviceStorage.remove, 'promo');
}

export const watchAllDoctorsSaga = () => handleLatest(doctorList);
export const watchFetchDoctorAvailabilities = () => handleLatest(doctorAvailabilities);
export const watchBookAppointmentSaga = () =>
  handle(bookAppointment, { changes: patientLists, then: afterBooking });

export const appointmentBookingSaga = together(
  watchAllDoctorsSaga,
  watchFetchDoctorAvailabilities,
  watchBookAppointmentSaga,
);
