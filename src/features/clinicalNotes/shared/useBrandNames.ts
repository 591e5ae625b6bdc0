import { useRead } from '@/store/useRead';
import { brandNames } from '../state/lookups';

/** The longest of the prescription's lists. A page that leads to the form asks for it ahead. */
export const useBrandNames = () =>
  useRead(brandNames, (state) => state.DoctorAddPrescriptionReducer, undefined, { when: 'missing' });
