import { useRead, type ReadOptions } from '@/store/useRead';
import { doctorProfile } from '../state/doctorProfile';

/** Unless told otherwise, it is read only when missing. */
export const useDoctorProfile = (options: ReadOptions = { when: 'missing' }) =>
  useRead(doctorProfile, (state) => state.DoctorProfileReducer, undefined, options);
