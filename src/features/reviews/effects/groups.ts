import * as patientReview from './patientReview';

export const reviewsGroups = Object.values(patientReview);
