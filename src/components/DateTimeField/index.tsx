import { useState, type ReactNode, type Ref } from 'react';
import { Keyboard, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { ErrorText } from '@/components/ErrorText';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { useFieldHandle } from '@/components/useFieldHandle';
import { now } from '@/foundation/clock';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { DatePicker, type DatePickerProps } from '@/platform/datePicker';

export interface CommonFieldProps {
  ref?: Ref<FieldHandle>;
  label: string;
  /** Called when the picker is left without a choice. */
  onDismiss?: () => void;
  /** For half a row or a dialog. An iPhone's wheels do not fit there, so they open in their own dialog. */
  narrow?: boolean;
  error?: string;
  disabled?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

interface DateTimeFieldProps extends CommonFieldProps, Pick<DatePickerProps, 'mode'> {
  text: string;
  /** Where the picker starts and what it offers. */
  pickerAt: (
    openedAt: Date,
  ) => Pick<DatePickerProps, 'value' | 'minimumDate' | 'maximumDate' | 'minuteInterval'>;
  onPick: (picked: Date, openedAt: Date) => void;
}

/** A field that opens the system's picker. `DateField` and `TimeField` are built on it. */
export function DateTimeField(props: DateTimeFieldProps) {
  const { ref, mode, label, text, narrow, error, disabled, wrapperStyle } = props;
  const { control, box } = useFieldHandle<View>(ref);
  const [openedAt, setOpenedAt] = useState<Date>();

  function toggle() {
    Keyboard.dismiss();
    setOpenedAt(openedAt ? undefined : new Date(now()));
  }

  function take(picked?: Date) {
    setOpenedAt(undefined);
    if (picked && openedAt) props.onPick(picked, openedAt);
    else props.onDismiss?.();
  }

  /** Users take what wheels inside the form show as chosen, so we report every turn, confirmed or not. */
  const reportTurn = (turned: Date) => openedAt && props.onPick(turned, openedAt);

  const inDialog = (wheels: ReactNode) => (
    <Dialog visible label={label} onDismiss={() => take()} contentStyle={styles.dialog}>
      <Text h3 bold center ternary>
        {label}
      </Text>
      {wheels}
    </Dialog>
  );

  return (
    <View ref={box} collapsable={false} style={[styles.wrapper, wrapperStyle]}>
      <View>
        <View>
          {/* This field is only to be seen. A screen reader finds the button that lies over it. */}
          <View aria-hidden>
            <Input
              label={label}
              placeholder={label}
              value={text}
              editable={false}
              disable={disabled}
              tabIndex={-1}
              right={<Icon name={mode === 'date' ? 'calendar' : 'clock'} />}
              wrong={!!error}
              wrapperStyle={styles.input}
              textInputStyle={narrow && styles.tight}
            />
          </View>
          {/* The button lies over the field. If it lay inside, the field would swallow the touch. */}
          <Pressable
            ref={control}
            role="button"
            aria-label={text ? `${label}, ${text}` : label}
            aria-expanded={!!openedAt && !disabled}
            disabled={disabled}
            onPress={toggle}
            style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
          />
        </View>
        <ErrorText error={error} about={label} />
      </View>
      {openedAt && !disabled && (
        <DatePicker
          mode={mode}
          label={label}
          {...props.pickerAt(openedAt)}
          onAnswer={take}
          onTurn={narrow ? undefined : reportTurn}
          renderConfirm={(confirm) => <Button primary small text={t('Doctors:done')} onPress={confirm} />}
          renderFrame={narrow ? inDialog : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { gap: SIZES.BASE / 2, marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  input: { marginBottom: 0 },
  tight: { paddingEnd: 0 },
  pressed: { backgroundColor: COLORS.BODY, opacity: 1 - Theme.PRESSED_OPACITY },
  dialog: { padding: SIZES.BASE / 2, paddingVertical: SIZES.BASE },
});
