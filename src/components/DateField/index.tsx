import { useState, type Ref } from 'react';
import { Keyboard, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { convertToServerOnlyDate } from '@/foundation/format/DateUtils';
import { local } from '@/foundation/format/readDate';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { DatePicker } from '@/platform/datePicker';
import type { ServerDate } from '@/records';

export interface DateFieldProps {
  ref?: Ref<View>;
  label: string;
  value?: ServerDate | null;
  /** Never gets a day beyond the limits. */
  onChange: (day: ServerDate) => void;
  /** The picker was left without a choice. */
  onDismiss?: () => void;
  /** In place of the value's own "DD-MM-YYYY". */
  text?: string;
  /** Without limits any day can be chosen. */
  minimumDate?: Date;
  /** "today" is that of the moment at which the picker opens. */
  maximumDate?: Date | 'today';
  error?: string;
  disabled?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A day, chosen in the system's picker. That opens on today while the value is missing or unreadable. */
export function DateField(props: DateFieldProps) {
  const { ref, label, value, onChange, onDismiss, minimumDate, error, disabled, wrapperStyle } = props;
  const [openedAt, setOpenedAt] = useState<Date>();
  const text = props.text ?? value ?? '';
  const maximumDate = props.maximumDate === 'today' ? openedAt : props.maximumDate;

  function withinLimits(date: Date) {
    if (minimumDate && date < minimumDate) return minimumDate;
    return maximumDate && date > maximumDate ? maximumDate : date;
  }

  function toggle() {
    Keyboard.dismiss();
    setOpenedAt(openedAt ? undefined : new Date());
  }

  function take(date?: Date) {
    setOpenedAt(undefined);
    // Some Android pickers let a day beyond their limit through.
    if (date) onChange(convertToServerOnlyDate(withinLimits(date)));
    else onDismiss?.();
  }

  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <View>
        <Input
          label={label}
          placeholder={label}
          value={text}
          editable={false}
          disable={disabled}
          tabIndex={-1}
          right={<Icon name="calendar" />}
          error={error}
          wrapperStyle={styles.input}
        />
        {/* Lies over the field, which would swallow the touch if it lay inside. */}
        <Pressable
          ref={ref}
          role="button"
          aria-label={text ? `${label}, ${text}` : label}
          aria-expanded={!!openedAt && !disabled}
          disabled={disabled}
          onPress={toggle}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        />
      </View>
      {openedAt && !disabled && (
        <DatePicker
          mode="date"
          label={label}
          value={withinLimits(local(value).isValid() ? local(value).toDate() : openedAt)}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onAnswer={take}
          renderConfirm={(confirm) => <Button primary small text={t('Doctors:done')} onPress={confirm} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { gap: SIZES.BASE / 2, marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  input: { marginBottom: 0 },
  pressed: { backgroundColor: COLORS.BODY, opacity: 1 - Theme.PRESSED_OPACITY },
});
