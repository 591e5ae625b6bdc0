/*
 * Shows one window of a doctor's available hours as a card of labelled facts, with a button to
 * delete it. The card keeps no state: the texts are derived from `availability` on each render,
 * and what the button does and when it is locked come from the parent. The language decides once,
 * through `dateTime`, how both the visible times and the button's spoken label are written.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { FactRow } from '@/components/FactRow';
import { convertToLocal, convertToLocalAr } from '@/foundation/format/dates';
import { withWholeTimes } from '@/foundation/format/withWholeTimes';
import { isRTL, t, type TranslationKey } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { DoctorAvailability } from '@/records';
import { durationText } from '../rules/durationText';

/**
 * The position is the value of `recursive`: 0 is none, 1 is daily, 2 is weekly. Reordering the
 * list would mislabel windows.
 */
const RECURRENCES: TranslationKey[] = [
  'calenderAvailability:none',
  'calenderAvailability:daily',
  'calenderAvailability:weekly',
];

interface AvailabilityCardProps {
  availability: DoctorAvailability;
  /**
   * Limited to these three props since they are spread last on the button, where a text or label
   * would replace the card's own.
   */
  deleteButton: Pick<ButtonProps, 'loading' | 'disabled' | 'onPress'>;
}

export function AvailabilityCard({ availability, deleteButton }: AvailabilityCardProps) {
  const { startTime, endTime, recursive, clinic } = availability;
  const dateTime = isRTL ? convertToLocalAr : convertToLocal;
  // A value past the end of the list gives undefined, and the row is then left out.
  const recurrence = RECURRENCES[recursive];
  return (
    <View role="listitem" style={styles.card}>
      <FactRow first label="AppointmentDetails:start">
        {withWholeTimes(dateTime(startTime))}
      </FactRow>
      <FactRow label="AppointmentDetails:end">{withWholeTimes(dateTime(endTime))}</FactRow>
      <FactRow label="calenderAvailability:duration">{durationText(availability, ' : ')}</FactRow>
      {recurrence && <FactRow label="calenderAvailability:repitition">{t(recurrence)}</FactRow>}
      <FactRow label="calenderAvailability:clinic">
        {clinic ? clinic.name : t('calenderAvailability:online')}
      </FactRow>
      <View style={styles.end}>
        <Button
          small
          outline
          red
          width={110}
          text={t('calenderAvailability:delete')}
          accessibilityLabel={`${t('calenderAvailability:delete')}, ${dateTime(startTime)}`}
          {...deleteButton}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE },
  end: {
    alignItems: 'flex-end',
    paddingTop: SIZES.BASE * 0.75,
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
});
