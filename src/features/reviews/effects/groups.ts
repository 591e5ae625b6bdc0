import { watchGetPatientReview, watchSubmitPatientReview, watchUpdatePatientReview } from './patientReview';

export const reviewsGroups = [watchGetPatientReview, watchSubmitPatientReview, watchUpdatePatientReview];
