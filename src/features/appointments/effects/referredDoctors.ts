import { handleLatest } from '@/foundation/request';
import { referredDoctors } from '../state/referredDoctors';

export const fetchReferredDoctorsForPatientSaga = () => handleLatest(referredDoctors);
