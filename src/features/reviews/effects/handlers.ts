import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import type { SubmitPatientReviewRequest } from '@/records';
import { storedReview, submitReview, updateReview } from '../state/patientReview';

const changes = [storedReview];

/** Reads a new review back, since only the stored one has the id by which it can be changed. */
function* readStored(_: unknown, { appointmentId }: SubmitPatientReviewRequest): SagaIterator {
  yield put(storedReview.request(appointmentId));
}

export const reviewsHandlers: Handlers = [
  handleLatest(storedReview),
  handle(submitReview, { changes, then: readStored }),
  handle(updateReview, { changes }),
];
