/*
 * Offers two answers to a request for a store review. Each one first records itself in the rating
 * schedule and then calls `onHide`; whether the dialog shows is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { openStorePage } from '@/foundation/appStore/openStorePage';
import { noteRated, postponeRating } from '@/foundation/appStore/ratingSchedule';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { Icon } from '../Icon';
import { Text } from '../Text';

/** Asks for a review in the store. Show it when `isRatingDue` says so; only an answer closes it. */
export function RateUsModal({ visible = true, onHide }: { visible?: boolean; onHide: () => void }) {
  const title = t('AppointmentsScreen:recommendVireta');

  // The rating is noted when the button is pressed, not when a review is written, which the code
  // here does not learn. Opening the store is not awaited, so the dialog is told to hide at once,
  // however long the store page takes.
  function rate() {
    noteRated();
    void openStorePage(t('AppointmentsScreen:playStore'));
    onHide();
  }

  // Postpones the question instead of noting a rating.
  function decline() {
    postponeRating();
    onHide();
  }

  return (
    <Dialog visible={visible} label={title} rise={SIZES.BASE * 4} contentStyle={styles.content}>
      <Icon name="star" size={SIZES.BASE * 3} color={COLORS.FEEDBACK_AWAY} />
      <Text h2 bold ternary center role="heading">
        {title}
      </Text>
      <Text h4 center>
        {t('rating:reviewMsg')}
      </Text>
      <View style={styles.answers}>
        <Button primary text={t('AppointmentsScreen:rateUs')} onPress={rate} />
        <Button outline primary text={t('AppointmentsScreen:noThanks')} onPress={decline} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.BASE * 0.75 },
  answers: { alignSelf: 'stretch', flexDirection: 'row', gap: SIZES.BASE * 0.75, marginTop: SIZES.BASE / 2 },
});
