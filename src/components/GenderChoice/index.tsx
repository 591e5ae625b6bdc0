/*
 * Draws one radio for each gender with an error text below, as a field that a form can address
 * through its ref. It keeps no choice itself: a press only calls onChange, and the mark moves when
 * the parent passes the new value.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Radio } from '@/components/Radio';
import { useFieldHandle } from '@/components/useFieldHandle';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Gender } from '@/records';

/**
 * Pairs each value with the key of its label, in the order in which the radios are drawn.
 */
const GENDERS = [
  ['M', 'registerDetails:male'],
  ['F', 'registerDetails:female'],
] as const;

interface GenderChoiceProps {
  ref?: Ref<FieldHandle>;
  /**
   * While undefined, it equals neither 'M' nor 'F', so no radio is checked.
   */
  value: Gender | undefined;
  error?: string;
  disabled?: boolean;
  onChange: (gender: Gender) => void;
}

export function GenderChoice({ ref, value, error, disabled, onChange }: GenderChoiceProps) {
  // The box view below is kept from collapsing, since Android may flatten away a view that only
  // does layout and leave this ref without a native view.
  const { box } = useFieldHandle(ref);
  return (
    <View ref={box} collapsable={false} style={[styles.field, disabled && styles.locked]}>
      <View role="radiogroup" aria-label={t('registerDetails:gender')} style={styles.row}>
        {GENDERS.map(([gender, label]) => (
          <Radio
            key={gender}
            label={t(label)}
            checkValue={value === gender}
            disabled={value !== gender}
            BtnDisabled={disabled}
            onChange={() => onChange(gender)}
            containerStyle={styles.choice}
            radioOuterStyle={styles.ring}
          />
        ))}
      </View>
      <ErrorText error={error} about={t('registerDetails:gender')} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: SIZES.BASE / 4 },
  locked: { opacity: 0.5 },
  row: { flexDirection: 'row' },
  choice: { flex: 1 },
  // The usual grey ring of an option that is not chosen can hardly be seen on a grey page.
  ring: { borderColor: COLORS.PRIMARY },
});
