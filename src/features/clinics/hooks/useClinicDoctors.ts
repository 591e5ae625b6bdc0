import { getQueryParams } from '@/foundation/api';
import type { PagedRead } from '@/foundation/request';
import type { DoctorDTO } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { usePages } from '@/store/usePages';
import {
  doctorsOfAllClinics,
  doctorsOfClinic,
  doctorsOfSpeciality,
  type ClinicDoctorsRequest,
} from '../state/clinicDoctors';
import type { Narrowing } from './useNarrowing';

type Scope = Pick<ClinicDoctorsRequest, 'clinicId' | 'specialityId'>;

/** The two slices with lists of clinic doctors, as one: so any of their three lists can be read from it. */
const slices = (state: RootState) => ({
  ...state.GetAllDoctorsForClinicReducer,
  ...state.GetAllDoctorsForClinicReducerPaginated,
});

/** The doctors of one speciality, of one clinic, or of all clinics. */
export function useClinicDoctors(
  { clinicId, specialityId }: Scope,
  criteria: Narrowing['state']['criteria'],
) {
  const list: PagedRead<ClinicDoctorsRequest, DoctorDTO, ReturnType<typeof slices>> = specialityId
    ? doctorsOfSpeciality
    : clinicId
      ? doctorsOfClinic
      : doctorsOfAllClinics;
  const query = getQueryParams({
    specialityId,
    clinicId,
    doctorName: criteria.name,
    gender: criteria.gender,
    rating: criteria.rating,
    isClinicDoctorAvailable: criteria.city && true,
    clinicLocation: criteria.city,
  });
  return usePages(list, slices, { query, clinicId, specialityId }, { againAt: criteria });
}
