/*
 * Handles the general and the clinic roster separately, then joins the two watchers into one saga
 * under a single name.
 */
import { handleLatest, together } from '@/foundation/request';
import { clinicDoctorRoster, doctorRoster } from '../state/doctorRoster';

export const watchGetAllDoctorsSaga = () => handleLatest(doctorRoster);
export const watchGetAllClinicalDoctorsSaga = () => handleLatest(clinicDoctorRoster);

export const getAllDoctorsSaga = together(watchGetAllDoctorsSaga, watchGetAllClinicalDoctorsSaga);
