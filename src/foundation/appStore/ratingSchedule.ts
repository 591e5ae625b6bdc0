/** When the user is next asked for a review in the store. `rateApp` and `RateUsModal` share this schedule. */
import { now } from '../clock';
import { getDateAfter15Days } from '../format/DateUtils';
import { parseJson } from '../format/parseJson';
import { deviceStorage } from '../storage/deviceStorage';

const PAUSE_MS = 5 * 24 * 60 * 60 * 1000;

const pauseFrom = (date: Date) => void deviceStorage.set('date', JSON.stringify(date)).catch(() => {});

export const postponeRating = () => pauseFrom(new Date(now()));
export const noteRated = () => pauseFrom(getDateAfter15Days());

/** Whether to ask now. The very first question starts the pause itself, answered or not. */
export async function isRatingDue() {
  try {
    const pausedFrom = Date.parse(parseJson<string>(await deviceStorage.get('date')) ?? '');
    if (!Number.isNaN(pausedFrom)) return now() - pausedFrom >= PAUSE_MS;
    postponeRating();
    return true;
  } catch {
    // If storage fails, we never ask, or we would ask every time.
    return false;
  }
}
