import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';
import { isInDoubt } from '@/foundation/api';
import { handle, handleLatest } from '@/foundation/request';
import type { SubmitPatientReviewRequest } from '@/records';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

/** Only the stored review has the id by which it can be changed. */
function* readStored(_: unknown, { appointmentId }: SubmitPatientReviewRequest): SagaIterator {
  yield put(storedReview.request(appointmentId));
}

/** A refusal can mean that the appointment has a review already, which the page then offers to change. */
export function* watchRefusedReviews(): SagaIterator {
  yield takeEvery(submitReview.types.failure, function* ({ error }: UnknownAction) {
    if (!isInDoubt(error)) yield put(storedReview.outdated());
  });
}

export const watchGetPatientReview = () => handleLatest(storedReview);
export const watchSubmitPatientReview = () => handle(submitReview, { then: readStored });
export const watchUpdatePatientReview = () => handle(updateReview);
