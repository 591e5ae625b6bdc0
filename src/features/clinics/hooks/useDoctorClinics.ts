import { useRead } from '@/store/useRead';
import { doctorClinics } from '../state/memberships';

export const useDoctorClinics = () =>
  useRead(doctorClinics, (state) => state.DoctorClinicReducer, undefined, { when: 'missing' });
