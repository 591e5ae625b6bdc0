import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import {
  convertToLocalJSDate,
  convertToLocalOnlyTime,
  convertToLocalOnlyTimeAr,
} from '@/foundation/format/dates';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ServerDateTime } from '@/records';
import { useSecondsUntil } from '../hooks/useSecondsUntil';

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** The time left of the appointment; all zeros until its end is known. When none is left, the call goes on. */
export function Countdown({ endTime }: { endTime?: ServerDateTime }) {
  const seconds = useSecondsUntil(endTime ? convertToLocalJSDate(endTime).getTime() : 0);
  const end = endTime && (isRTL ? convertToLocalOnlyTimeAr : convertToLocalOnlyTime)(endTime);
  return (
    // A screen reader says when the appointment ends: that tells more than figures that change every second.
    <View accessible role="timer" aria-label={end && `${t('Calendar:endTime')}, ${end}`} style={styles.pill}>
      {/* Larger text would not fit beside the doctor's button. */}
      <Text h3 maxFontSizeMultiplier={1.3} color={COLORS.AGORA_BTNS} style={styles.time}>
        {[seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(' : ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The picture behind can be white, and the blue figures are readable on black alone.
  pill: {
    paddingHorizontal: SIZES.BASE * 0.75,
    paddingVertical: SIZES.BASE / 4,
    borderRadius: SIZES.TOUCH_TARGET,
    backgroundColor: COLORS.BLACK,
  },
  time: { paddingTop: 0, writingDirection: 'ltr', fontVariant: ['tabular-nums'] },
});
