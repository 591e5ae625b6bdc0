import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

/** These are not in the index. */
export const reviewsCreatorsApart = {
  ...creatorsOf('submitPatientReview', submitReview),
  ...creatorsOf('getPatientReview', storedReview, { reset: 'resetPatientReviewDetails' }),
  ...creatorsOf('updatePatientReview', updateReview),
};
