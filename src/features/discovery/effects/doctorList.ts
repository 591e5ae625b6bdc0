/*
 * Gives the doctor list operation its handler, built on each call.
 */
import { handleLatest } from '@/foundation/request';
import { doctorList } from '../state/doctorList';

export const watchAllDoctorsSaga = () => handleLatest(doctorList);
