import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { convertToServerOnlyDate } from '@/foundation/format/DateUtils';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { DatePicker } from '@/platform/datePicker';

export interface DOBInputProps {
  /** "DD-MM-YYYY" */
  DOB?: string | null;
  /** Gets "DD-MM-YYYY", never a day after today. */
  onChange: (DOB: string) => void;
  error?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** The day that the picker opens on: today for a text that is missing, unreadable or in the future. */
function startOf(DOB: DOBInputProps['DOB'], today: Date) {
  const [day = NaN, month = NaN, year = NaN] = (DOB ?? '').split('-').map((part) => parseInt(part, 10));
  const date = new Date(year, month - 1, day);
  return date <= today ? date : today;
}

export function DOBInput({ DOB, onChange, error, wrapperStyle }: DOBInputProps) {
  const [openedAt, setOpenedAt] = useState<Date>();
  const label = t('settingsScreen:dateOfBirth');

  function toggle() {
    Keyboard.dismiss();
    setOpenedAt(openedAt ? undefined : new Date());
  }

  function take(date?: Date) {
    setOpenedAt(undefined);
    // Some Android pickers let a day beyond their limit through.
    if (date) onChange(convertToServerOnlyDate(date > new Date() ? new Date() : date));
  }

  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <View>
        <Input
          label={label}
          placeholder={label}
          value={DOB ?? ''}
          editable={false}
          tabIndex={-1}
          right={<Icon name="calendar" />}
          error={error}
          wrapperStyle={styles.input}
        />
        {/* Lies over the field, which would swallow the touch if it lay inside. */}
        <Pressable
          role="button"
          aria-label={DOB ? `${label}, ${DOB}` : label}
          aria-expanded={!!openedAt}
          onPress={toggle}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        />
      </View>
      {openedAt && (
        <DatePicker
          mode="date"
          label={label}
          value={startOf(DOB, openedAt)}
          maximumDate={openedAt}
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
