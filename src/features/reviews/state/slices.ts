export { GetPatientReviewReducer } from './patientReview';
