/*
 * Draws one day of the calendar as a radio button: the number on a disc, with a row of dots below
 * if the caller gives a list. The full date and the meaning of the mark are in the label, since a
 * screen reader cannot tell them from the number and the colours.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { convertToLocalFormat, convertToLocalFormatAr } from '@/foundation/format/DateUtils';
import { isRTL } from '@/foundation/i18n';
import { calendarTheme, COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface DayButtonProps {
  day: string;
  selected: boolean;
  disabled: boolean;
  /** What the day's mark means, for a screen reader. Without it the day is not marked. */
  mark?: string;
  /** The colours of the dots under the day. An empty list draws none and keeps the room for them. */
  dots?: string[];
  onPress: () => void;
}

export function DayButton({ day, selected, disabled, mark, dots, onPress }: DayButtonProps) {
  const date = (isRTL ? convertToLocalFormatAr : convertToLocalFormat)(day);
  // Selection comes before the mark. A marked day is filled only without `dots`, and even an empty
  // list counts as dots, so it leaves the disc clear.
  const fill = selected ? COLORS.RED : mark && !dots ? COLORS.SEC : undefined;
  // A fill decides first, so a disabled day that is marked and filled has a white number, not a
  // muted one.
  const color = fill ? COLORS.WHITE : disabled ? COLORS.MUTED : calendarTheme.dayTextColor;
  return (
    <Touchable
      role="radio"
      aria-label={mark ? `${date}, ${mark}` : date}
      aria-checked={selected}
      disabled={disabled}
      onPress={onPress}
      style={styles.target}
    >
      <Block middle backgroundColor={fill} style={styles.disc}>
        <Text h4 bold={!!fill} color={color}>
          {dayjs(day).date()}
        </Text>
      </Block>
      {dots && (
        <View style={styles.dots}>
          {dots.map((backgroundColor, place) => (
            <View key={place} style={[styles.dot, { backgroundColor }]} />
          ))}
        </View>
      )}
    </Touchable>
  );
}

/**
 * The dots need 2 + 6 = 8 of their height of 12. The fixed height keeps days with and without dots
 * level.
 */
const styles = StyleSheet.create({
  target: { flex: 1, minHeight: SIZES.TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 36, height: 36, borderRadius: 18 },
  dots: { flexDirection: 'row', gap: 1, height: 12, paddingTop: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
