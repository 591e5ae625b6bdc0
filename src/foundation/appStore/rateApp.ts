import { alert } from '@/platform/alert';
import { t } from '../i18n';
import { openStorePage } from './openStorePage';
import { isRatingDue, noteRated, postponeRating } from './ratingSchedule';

function review() {
  noteRated();
  void openStorePage();
}

/** Asks for a review in the store, unless the user was asked lately. */
export async function rateApp() {
  if (!(await isRatingDue())) return;
  alert(
    t('rating:appReview'),
    t('rating:reviewMsg'),
    [
      { text: t('rating:ok'), onPress: review },
      { text: t('rating:askLater'), style: 'cancel', onPress: postponeRating },
    ],
    { cancelable: false },
  );
}
