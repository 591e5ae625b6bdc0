import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

export const submitPatientReviewActions = creatorsOf('submitPatientReview', submitReview);
export const getPatientReviewActions = creatorsOf('getPatientReview', storedReview, {
  reset: 'resetPatientReviewDetails',
});
export const updatePatientReviewActions = creatorsOf('updatePatientReview', updateReview);

/** These names are fixed as well, but the store's `ActionCreators` leaves them out. */
export const reviewsCreatorsApart = {
  ...submitPatientReviewActions,
  ...getPatientReviewActions,
  ...updatePatientReviewActions,
};
