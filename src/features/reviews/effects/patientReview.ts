import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle, handleLatest } from '@/foundation/request';
import type { SubmitPatientReviewRequest } from '@/records';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

/** Only the stored review has the id by which it can be changed. */
function* readStored(_: unknown, { appointmentId }: SubmitPatientReviewRequest): SagaIterator {
  yield put(storedReview.request(appointmentId));
}

export const watchGetPatientReview = () => handleLatest(storedReview);
export const watchSubmitPatientReview = () => handle(submitReview, { then: readStored });
export const watchUpdatePatientReview = () => handle(updateReview);
