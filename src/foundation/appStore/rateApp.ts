import { alert } from '@/platform/alert';
import { getDateAfter15Days } from '../format/DateUtils';
import { parseJson } from '../format/parseJson';
import { t } from '../i18n';
import { deviceStorage } from '../storage/deviceStorage';
import { openStorePage } from './openStorePage';

const PAUSE_MS = 5 * 24 * 60 * 60 * 1000;

const pauseFrom = (date: Date) => deviceStorage.set('date', JSON.stringify(date));

/** Asks for a review in the store, unless the user was asked lately. */
export async function rateApp() {
  const pausedFrom = parseJson<string>(await deviceStorage.get('date'));
  if (!pausedFrom) await pauseFrom(new Date());
  else if (Date.now() - Date.parse(pausedFrom) < PAUSE_MS) return;

  const review = () => Promise.all([openStorePage(), pauseFrom(getDateAfter15Days())]);
  alert(
    t('rating:appReview'),
    t('rating:reviewMsg'),
    [
      { text: t('rating:ok'), onPress: review },
      { text: t('rating:askLater'), onPress: () => pauseFrom(new Date()) },
    ],
    { cancelable: false },
  );
}
