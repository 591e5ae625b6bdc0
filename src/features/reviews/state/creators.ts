import { storedReview, submitReview, updateReview } from './patientReview';

export const {
  request: submitPatientReviewAction,
  success: submitPatientReviewSuccessAction,
  failure: submitPatientReviewErrorAction,
  toggle: submitPatientReviewSuccessOrErrorToggleAction,
} = submitReview;

export const {
  request: getPatientReviewAction,
  success: getPatientReviewSuccessAction,
  failure: getPatientReviewErrorAction,
  toggle: getPatientReviewSuccessOrErrorToggleAction,
  reset: resetPatientReviewDetails,
} = storedReview;

export const {
  request: updatePatientReviewAction,
  success: updatePatientReviewSuccessAction,
  failure: updatePatientReviewErrorAction,
  toggle: updatePatientReviewSuccessOrErrorToggleAction,
} = updateReview;
