import type { DoctorDTO, DoctorReview, Gender, PatientAvailabilitySlot, SpecialityId } from '@/records';

type MinimumRating = '2' | '3' | '4' | '5';
/** In dollars: under 20, from 20 to 50, above 50. */
type PriceBand = 10 | 20 | 50;

/** What the filter panel sets. An empty value means any. */
export interface DoctorFilters {
  gender?: Gender | null;
  rating?: MinimumRating | null;
  fee?: PriceBand | null;
}

export interface DoctorCriteria extends DoctorFilters {
  specialityId?: SpecialityId;
  fullName?: string;
  modeOfConsultation?: 'video' | 'audio' | 'chat';
}

export interface DoctorDataForPatient {
  profile: DoctorDTO;
  reviews: DoctorReview[];
  availabilities: PatientAvailabilitySlot[];
}
