import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

export const reviewsCreators = {
  ...creatorsOf('submitPatientReview', submitReview),
  ...creatorsOf('getPatientReview', storedReview, { reset: 'resetPatientReviewDetails' }),
  ...creatorsOf('updatePatientReview', updateReview),
};
