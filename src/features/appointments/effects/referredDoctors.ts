import { handleLatest, together } from '@/foundation/request';
import { referredDoctors } from '../state/referredDoctors';

export const watchFetchreferredDoctorsByPatient = () => handleLatest(referredDoctors);

export const fetchReferredDoctorsForPatientSaga = together(watchFetchreferredDoctorsByPatient);
