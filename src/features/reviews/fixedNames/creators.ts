import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

export const submitPatientReviewActions = creatorsOf('submitPatientReview', submitReview);
export const getPatientReviewActions = creatorsOf('getPatientReview', storedReview, {
  reset: 'resetPatientReviewDetails',
});
export const updatePatientReviewActions = creatorsOf('updatePatientReview', updateReview);

/** Other people's code relies on these names too, but the store's `ActionCreators` leaves them out. */
export const reviewsCreatorsApart = {
  ...submitPatientReviewActions,
  ...getPatientReviewActions,
  ...updatePatientReviewActions,
};
