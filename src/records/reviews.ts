import type { AppointmentId, DoctorId } from './scalars';

export type ReviewCriterion =
  | 'callQuality'
  | 'accurateDiagnosis'
  | 'effectiveness'
  | 'effectiveAnswering'
  | 'punctuality'
  | 'problemExplanation';

/** From 1 to 5 stars each. */
export type ReviewRatings = Record<ReviewCriterion, number>;

interface WrittenReview extends ReviewRatings {
  appointmentId: AppointmentId;
  /** At most 250 characters; null, never "". */
  comments: string | null;
}

export type SubmitPatientReviewRequest = WrittenReview & { doctorId: DoctorId };
export type UpdatePatientReviewRequest = WrittenReview & { ratingId: number };

/** The real server leaves members out, so the app relies on the id alone. */
export type PatientReview = Partial<SubmitPatientReviewRequest> & { ratingId: number };
