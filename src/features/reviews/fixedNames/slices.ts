import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

export const GetPatientReviewReducer = requestSlice([flagsOf(storedReview, 'patientReview')]);
export const SubmitPatientReviewReducer = requestSlice([outcomeOf(submitReview, 'patientReview')]);
export const UpdatePatientReviewReducer = requestSlice([outcomeOf(updateReview, 'patientReview')]);
