import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { answered, ApiClient, Endpoints, pathOf, settled, usableRecord } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import {
  holdsAllOf,
  notSignedIn,
  onceOnly,
  operation,
  readOperation,
  requestSlice,
} from '@/foundation/request';
import type {
  AppointmentId,
  PatientReview,
  SubmitPatientReviewRequest,
  UpdatePatientReviewRequest,
} from '@/records';
import { CRITERIA } from './criteria';

/** The review of an appointment, or the empty text that the server sends while there is none. */
async function readReview(appointmentId: AppointmentId): Promise<PatientReview | '' | typeof notSignedIn> {
  const url = Endpoints.GET_PATIENT_REVIEW_URL + pathOf(appointmentId);
  const answer = await ApiClient.getRequestData<PatientReview | '' | null>(url);
  if (!answer || answer === notSignedIn) return answer ?? '';
  const reviewed = usableRecord('ratingId', answer).appointmentId ?? appointmentId;
  if (`${reviewed}` !== `${appointmentId}`) throw UNREADABLE_ANSWER;
  return answer;
}

export const storedReview = readOperation({
  type: 'GET_PATIENT_REVIEW',
  names: { reset: 'RESET_PATIENT_REVIEW_DETAILS' },
  field: 'patientReview',
  run: readReview,
});

/** Changes a stored review. The `body` is an `UpdatePatientReviewRequest` as JSON text. */
const update = (body: string) =>
  settled<unknown>(ApiClient.putRequestData(Endpoints.UPDATE_PATIENT_REVIEW_URL, body), async () => {
    const sent = JSON.parse(body) as UpdatePatientReviewRequest;
    const stored = await readReview(sent.appointmentId);
    return stored && stored !== notSignedIn && saysAllOf(stored, sent) ? stored : undefined;
  });

export const updateReview = operation({ type: 'UPDATE_PATIENT_REVIEW', run: update });

const submitOnce = onceOnly<SubmitPatientReviewRequest, Partial<PatientReview>>({
  name: 'review',
  about: ({ appointmentId }) => appointmentId,
  async send(review) {
    await answered(ApiClient.postRequestData(Endpoints.SUBMIT_PATIENT_REVIEW_URL, JSON.stringify(review)));
    return review;
  },
  async readBack([first]) {
    const stored = first && (await readReview(first.request.appointmentId));
    if (stored === notSignedIn) throw UNREADABLE_ANSWER;
    return stored || undefined;
  },
});

/** Whether a stored review says what was sent. Only the stars and the comment are sure to come back. */
const saysAllOf = (
  stored: Partial<PatientReview>,
  { comments, ...sent }: SubmitPatientReviewRequest | UpdatePatientReviewRequest,
) =>
  holdsAllOf(stored.comments, comments) &&
  CRITERIA.every(({ field }) => holdsAllOf(stored[field], sent[field]));

export const submitReview = operation({
  type: 'SUBMIT_PATIENT_REVIEW',
  *run(review: SubmitPatientReviewRequest): SagaIterator<unknown> {
    const made: Partial<PatientReview> = yield call(submitOnce.run, review);
    // This may be the review of an earlier try, or one that we knew nothing of: then we change it to the new one.
    if (saysAllOf(made, review)) return made;
    return yield call(update, JSON.stringify({ ...review, doctorId: undefined, ratingId: made.ratingId }));
  },
});

export const GetPatientReviewReducer = requestSlice([storedReview]);
