import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { isInDoubt } from '@/foundation/api';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import type { SubmitPatientReviewRequest } from '@/records';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

/** Only the stored review has the id by which it can be changed. */
function* readStored(_: unknown, { appointmentId }: SubmitPatientReviewRequest): SagaIterator {
  yield put(storedReview.request(appointmentId));
}

/** A refusal can mean that the appointment has a review already, which the page then offers to change. */
function* readAfterRefusal({ error }: UnknownAction): SagaIterator {
  if (!isInDoubt(error)) yield put(storedReview.outdated());
}

export const reviewsHandlers: Handlers = [
  handleLatest(storedReview),
  handle(submitReview, { then: readStored }),
  handle(updateReview),
  { types: [submitReview.types.failure], work: readAfterRefusal },
];
