/*
 * Draws a red-bordered card with three centred lines: a translated lead-in, the date worked out
 * from the appointment's start, and a translated ending. The date function is picked by `isRTL`,
 * so the date matches the language around it. `accessible` on the outer view makes a screen reader
 * treat the three lines as one element.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { getDateAfterTwoDays, getDateAfterTwoDaysAr } from '@/foundation/format/DateUtils';
import { isRTL, t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';

/** Names the deadline for a deferred fee: two days before the start. */
export const PaymentAlert = ({ appointment: { startTime } }: { appointment: AppointmentDTO }) => (
  <View accessible style={styles.alert}>
    <Text h4 center red>
      {t('AppointmentDetails:payFeeAlert1').trim()}
    </Text>
    <Text h3 center red bold>
      {(isRTL ? getDateAfterTwoDaysAr : getDateAfterTwoDays)(startTime)}
    </Text>
    <Text h4 center red>
      {t('AppointmentDetails:payFeeAlert2').trim()}
    </Text>
  </View>
);

/**
 * The border properties follow the spread, so they win over any of the same name in `card`.
 */
const styles = StyleSheet.create({
  alert: { ...card, padding: SIZES.BASE * 0.75, borderWidth: 1.5, borderColor: COLORS.RED },
});
