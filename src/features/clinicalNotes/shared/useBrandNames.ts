import { useRead } from '@/store/useRead';
import { brandNames } from '../state/lookups';

/** The medicines to choose from. The list is long, so the appointment's page loads it ahead. */
export const useBrandNames = () =>
  useRead(brandNames, (state) => state.DoctorAddPrescriptionReducer, undefined, { when: 'missing' });
