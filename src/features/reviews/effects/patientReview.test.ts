import { sessionToken } from '@/foundation/storage/sessionToken';
import type { SubmitPatientReviewRequest } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { sent } from '@/testing/sent';
import { settle } from '@/testing/settle';
import { CRITERIA } from '../state/criteria';
import { submitReview, updateReview } from '../state/patientReview';

const stars = Object.fromEntries(CRITERIA.map(({ field }) => [field, 4]));
const review = { ...stars, appointmentId: 42, comments: 'Kind ' } as SubmitPatientReviewRequest;

test.each([
  ['first', submitReview.request(review)],
  ['changed', updateReview.request(JSON.stringify(review))],
])('a %s review counts as stored, although the server has trimmed its comment', async (_, request) => {
  await sessionToken.set('token');
  const requests = fakeServer((_url, { method }) =>
    json(method === 'GET' ? { ...stars, ratingId: 5, comments: 'Kind' } : {}),
  );
  const outcome = sent(createStore(), request);
  await settle();
  expect(outcome.ok).toBe(true);
  expect(requests.filter(({ method }) => method !== 'GET')).toHaveLength(1);
});
