import { useRead, type ReadOptions } from '@/store/useRead';
import { doctorProfile } from '../state/doctorProfile';

/** The signed-in doctor's own profile. Without `options` it is read only when missing. */
export const useDoctorProfile = (options: ReadOptions = { when: 'missing' }) =>
  useRead(doctorProfile, (state) => state.DoctorProfileReducer, undefined, options);
