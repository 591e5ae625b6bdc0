/*
 * Provides the controls from which the filter panel is built: two halves for gender, tick boxes
 * for one value out of several, and a picker for long lists. None of them keeps its own value.
 * Each draws what `value` says and reports a press through `onChange`, so a choice shows only once
 * the caller has passed it back.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox';
import { Picker, type PickerItem } from '@/components/Picker';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Gender } from '@/records';

/**
 * `Changed` differs from `Value` where a control can also report that nothing is chosen, as
 * `OneOfChoice` does with null.
 */
interface Choice<Value, Changed = Value> {
  value?: Value | null;
  onChange?: (value: Changed) => void;
}

const Title = ({ children }: { children: string }) => (
  <Text h3 bold ternary left>
    {children}
  </Text>
);

export function GenderChoice({
  title = t('registerDetails:gender'),
  value,
  onChange,
}: Choice<Gender> & { title?: string }) {
  // Pressing the chosen half reports the same gender again; this control has no way to clear it.
  const half = (gender: Gender, label: string) => (
    <Touchable
      role="radio"
      aria-checked={value === gender}
      onPress={() => onChange?.(gender)}
      style={[styles.half, value === gender && styles.chosenHalf]}
    >
      <Text h4 bold secondary color={value === gender ? COLORS.WHITE : null}>
        {label}
      </Text>
    </Touchable>
  );
  return (
    <View>
      <Title>{title}</Title>
      <View role="radiogroup" aria-label={title} style={styles.halves}>
        {half('M', t('RegReview:male'))}
        {half('F', t('RegReview:female'))}
      </View>
    </View>
  );
}

interface OneOfChoiceProps<Value> extends Choice<Value, Value | null> {
  title: string;
  /**
   * `NoInfer` makes TypeScript take `Value` from the other props, so an option outside that type
   * is an error instead of widening it. Labels must be unique within a list, as they serve as
   * React keys.
   */
  options: { value: NoInfer<Value>; label: string }[];
  /** The labels are numbers of stars, and are shown in one row. */
  stars?: boolean;
}

/** Boxes of which one at most is ticked. */
export function OneOfChoice<Value>({ title, options, stars, value, onChange }: OneOfChoiceProps<Value>) {
  // The single tick follows from comparing each option with the one `value`. With 20 chosen,
  // ticking 50 reports 50, and once that comes back as `value` the box of 20 is no longer equal
  // and loses its tick. Unticking 50 reports null.
  return (
    <View>
      <Title>{title}</Title>
      <View style={stars && styles.row}>
        {options.map((option) => (
          <Checkbox
            key={option.label}
            label={option.label}
            accessibilityLabel={stars ? `${option.label} ${t('rating:outOfFive')}` : undefined}
            starIcon={stars}
            checkValue={option.value === value}
            onChange={(ticked) => onChange?.(ticked ? option.value : null)}
            style={stars && styles.tight}
            mainContainerStyle={styles.box}
          />
        ))}
      </View>
    </View>
  );
}

/** A picker that shows only when there is something to pick. */
export function PickerChoice({
  title,
  list,
  value,
  onChange,
}: Choice<string> & { title: string; list?: PickerItem[] }) {
  // An absent list and an empty one both hide the control, title included, so callers can pass a
  // list that is still loading.
  if (!list?.length) return null;
  return (
    <Picker
      noSearch
      primary
      title={title}
      list={list}
      selectedValue={value ?? ''}
      onValueChange={(name) => onChange?.(name)}
    />
  );
}

const styles = StyleSheet.create({
  halves: { flexDirection: 'row', gap: SIZES.BASE / 2, marginTop: SIZES.BASE / 2 },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: SIZES.TOUCH_TARGET,
    borderWidth: 1.5,
    borderColor: COLORS.PRIMARY,
    borderRadius: SIZES.TOUCH_TARGET / 2,
  },
  chosenHalf: { backgroundColor: COLORS.PRIMARY },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SIZES.BASE * 0.75,
  },
  // A number must be nearer to its own box than to the next.
  tight: { gap: SIZES.BASE / 4 },
  box: { marginBottom: 0 },
});
