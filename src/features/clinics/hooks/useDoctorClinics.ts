import { useRead } from '@/store/useRead';
import { doctorClinics } from '../state/memberships';

/**
 * The doctor's clinics, read again at each return to the page, since a clinic can accept or decline at any time.
 */
export const useDoctorClinics = () =>
  useRead(doctorClinics, (state) => state.DoctorClinicReducer, undefined, { when: 'focused' });
