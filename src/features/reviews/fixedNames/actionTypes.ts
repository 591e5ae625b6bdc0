import { storedReview, submitReview, updateReview } from '../state/patientReview';

const typesOf = ({ types }: { types: object }): Record<string, string> =>
  Object.fromEntries(Object.values(types).map((type) => [type, type]));

export const SubmitPatientReviewActionTypes = typesOf(submitReview);
export const GetPatientReviewActionTypes = typesOf(storedReview);
export const UpdatePatientReviewActionTypes = typesOf(updateReview);
