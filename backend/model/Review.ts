import type { AppointmentId, ReviewRatings } from '@/records';
import type { Doctor } from './State';

export interface Review {
  id: number;
  ratings: ReviewRatings;
  comment: string | null;
  writtenAt: number;
}

export type Reviews = Map<AppointmentId, Review>;

function starsOf({ ratings }: Review) {
  const all = Object.values(ratings);
  return all.reduce((sum, stars) => sum + stars) / all.length;
}

/** Counts a review in the doctor's average, in place of the one that it replaces. */
export function countReview({ rating }: Doctor, review: Review, replaced?: Review) {
  const total = rating.average * rating.count + starsOf(review) - (replaced ? starsOf(replaced) : 0);
  if (!replaced) rating.count++;
  rating.average = total / rating.count;
}
