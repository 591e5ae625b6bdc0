import type { Reviews } from '../model/Review';
import type { CommonState } from '../model/State';
import { DAY } from '../model/time';

/** The doctor's seeded average includes this review already. */
export const seedReviews = ({ startedAt }: CommonState): Reviews =>
  new Map([
    [
      1011,
      {
        id: 1,
        ratings: {
          callQuality: 4,
          accurateDiagnosis: 5,
          effectiveness: 5,
          effectiveAnswering: 5,
          punctuality: 4,
          problemExplanation: 5,
        },
        comment: 'I sleep much better now.',
        writtenAt: startedAt - 5 * DAY,
      },
    ],
  ]);
