export {
  GetPatientReviewReducer,
  SubmitPatientReviewReducer,
  UpdatePatientReviewReducer,
} from './patientReview';
