/*
 * Draws the two days of a period and the tick for one that is still going on, all bound to the
 * caller's form. It holds no state of its own: values are read from form.values and changes go
 * back through form.control.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/components/Checkbox';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ServerDate } from '@/records';
import type { RecordFormState } from '../hooks/useRecordForm';
import type { Period } from '../rules/formRules';
import { DayField } from './DayField';

interface PeriodFieldsProps {
  form: Pick<RecordFormState<Period>, 'values' | 'control'>;
  /** How a day is worded. Without it days look like "31-12-2020". */
  textOf?: (day: ServerDate) => string;
  /**
   * Handed to the last day's field as its onDismiss; the first day has no such callback.
   */
  onEndDismissed?: () => void;
}

/** The first and the last day of a period, or a tick that it is still going on. */
export function PeriodFields({ form, textOf, onEndDismissed }: PeriodFieldsProps) {
  const { startDate, endDate, isOnGoing } = form.values;
  // Kept in a variable because its error and disabled state are adjusted below, after the spread.
  // While the period is going on, the last day is locked and its error hidden, but its value is
  // not cleared here.
  const end = form.control('endDate');
  const onGoing = form.control('isOnGoing');
  return (
    <>
      <DayField label="healthRecords:startDate" {...form.control('startDate')} text={textOf?.(startDate)} />
      <DayField
        label="healthRecords:endDate"
        {...end}
        text={textOf?.(endDate)}
        error={isOnGoing ? '' : end.error}
        disabled={end.disabled || isOnGoing}
        onDismiss={onEndDismissed}
      />
      <View style={styles.or}>
        <View style={styles.line} />
        <Text h4 bold ternary>
          {t('healthRecords:or')}
        </Text>
        <View style={styles.line} />
      </View>
      <Checkbox
        label={t('healthRecords:onGoing')}
        checkValue={isOnGoing}
        onChange={onGoing.onChange}
        disabled={onGoing.disabled}
      />
    </>
  );
}

/**
 * Both lines have flex 1, so they share the width that the word between them leaves and keep it
 * centred.
 */
const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75, marginBottom: SIZES.BASE / 2 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.MUTED },
});
