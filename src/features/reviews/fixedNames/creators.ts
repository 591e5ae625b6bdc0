import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

export const submitPatientReviewActions = creatorsOf('submitPatientReview', submitReview);
export const getPatientReviewActions = creatorsOf('getPatientReview', storedReview, {
  reset: 'resetPatientReviewDetails',
});
export const updatePatientReviewActions = creatorsOf('updatePatientReview', updateReview);

/** These are not among the `ActionCreators`. */
export const reviewsCreatorsApart = {
  ...submitPatientReviewActions,
  ...getPatientReviewActions,
  ...updatePatientReviewActions,
};
