import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';

interface StepProgressProps {
  /** Counted from 1. */
  step: number;
  /** How many steps there are. A booking has eight, from the specialities to the checkout. */
  steps?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows how far the user has come on a way of several steps. It has no margins of its own. */
export function StepProgress({ step, steps = 8, style }: StepProgressProps) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('AppointmentWizard:progress')}
      aria-valuemin={1}
      aria-valuemax={steps}
      aria-valuenow={step}
      aria-valuetext={`${step} / ${steps}`}
      style={[styles.bar, style]}
    >
      {Array.from({ length: steps }, (_, before) => (
        <View
          key={before}
          style={[styles.segment, before + 1 < step && styles.done, before + 1 === step && styles.current]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: SIZES.BASE / 4 },
  segment: {
    flex: 1,
    height: SIZES.TRACK_SIZE,
    borderRadius: SIZES.TRACK_SIZE / 2,
    backgroundColor: COLORS.BORDER,
  },
  done: { backgroundColor: COLORS.PRIMARY },
  current: { flex: 2, backgroundColor: COLORS.SECONDARY },
});
