import type { AppStateStatus } from 'react-native';
import { getCurrentDateTimeUTC } from '@/foundation/format/dates';
import { getDifferenceOfServerFormateInSeconds } from '@/foundation/format/DateUtils';
import { deviceStorage } from '@/foundation/storage/deviceStorage';

const LIFE_IN_BACKGROUND_S = 3600;

/** Removes the promotion code that a link has left, once the app has been away for more than an hour. */
export async function agePromoCode(appState: AppStateStatus) {
  const now = getCurrentDateTimeUTC();
  if (appState === 'background' && (await deviceStorage.get('promo')))
    await deviceStorage.set('timeForPromo', now);
  if (appState !== 'active') return;
  const leftAt = await deviceStorage.get('timeForPromo');
  if (!leftAt) return;
  const secondsAway = getDifferenceOfServerFormateInSeconds(now, leftAt) ?? 0;
  if (secondsAway > LIFE_IN_BACKGROUND_S) await deviceStorage.remove('promo');
  // If `timeForPromo` stayed, the time in the foreground would count as well, even for the next code.
  await deviceStorage.remove('timeForPromo');
}
