/*
 * Builds the handler for a patient's view of a doctor's profile.
 */
import { handleLatest } from '@/foundation/request';
import { doctorProfileForPatient } from '../state/doctorProfileForPatient';

export const watchFetchDoctorProfileForPatient = () => handleLatest(doctorProfileForPatient);
/**
 * The same function under a second name; nothing is wrapped.
 */
export const fetchDoctorProfileForPatientSaga = watchFetchDoctorProfileForPatient;
