/*
 * Explains the status colours of the calendar as a wrapping, centred row of small dots with
 * translated labels.
 */
import { StyleSheet, View } from 'react-native';
import { StatusDot } from '@/components/StatusDot';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

/**
 * Shown in this order. The label doubles as the React key, so two entries may share a colour but
 * not a label.
 */
const KEYS = [
  ['appointmentCard:rejected', COLORS.RED],
  ['appointmentCard:referred', COLORS.PRIMARY],
  ['appointmentCard:pending', COLORS.FEEDBACK_AWAY],
  ['appointmentCard:accepted', COLORS.FEEDBACK_POSITIVE],
  ['appointmentCard:cancelled', COLORS.DARK_GREY],
  ['appointmentCard:conducted', COLORS.CONDUCTED],
  ['appointmentCard:notConducted', COLORS.NOT_CONDUCTED],
] as const;

export const Legend = () => (
  <View style={styles.legend}>
    {KEYS.map(([label, color]) => (
      <StatusDot key={label} small color={color} label={t(label)} />
    ))}
  </View>
);

/**
 * The gap between wrapped lines is a third of the gap between dots, which keeps the lines together
 * as one block.
 */
const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: SIZES.BASE * 0.75,
    rowGap: SIZES.BASE / 4,
  },
});
