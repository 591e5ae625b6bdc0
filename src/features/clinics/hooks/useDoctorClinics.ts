import { useRead } from '@/store/useRead';
import { doctorClinics } from '../state/memberships';

/** Read at each visit, since a clinic decides in its own time. */
export const useDoctorClinics = () =>
  useRead(doctorClinics, (state) => state.DoctorClinicReducer, undefined, { when: 'focused' });
