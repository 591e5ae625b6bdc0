import { useRead } from '@/store/useRead';
import { doctorProfile } from '../state/doctorProfile';

export const useDoctorProfile = () =>
  useRead(doctorProfile, (state) => state.DoctorProfileReducer, undefined, { when: 'missing' });
