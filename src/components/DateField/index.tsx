import { DateTimeField, type CommonFieldProps } from '@/components/DateTimeField';
import { convertToServerOnlyDate } from '@/foundation/format/dates';
import { local } from '@/foundation/format/readDate';
import type { ServerDate } from '@/records';

export interface DateFieldProps extends CommonFieldProps {
  value?: ServerDate | null;
  /** Never gets a day beyond the limits. */
  onChange: (day: ServerDate) => void;
  /** In place of the value's own "DD-MM-YYYY". */
  text?: string;
  /** Without limits any day can be chosen. */
  minimumDate?: Date;
  /** "today" is that of the moment at which the picker opens. */
  maximumDate?: Date | 'today';
}

/** A day, chosen in the system's picker. That opens on today while the value is missing or unreadable. */
export function DateField({ value, onChange, text, minimumDate, maximumDate, ...field }: DateFieldProps) {
  const maximumAt = (now: Date) => (maximumDate === 'today' ? now : maximumDate);

  function withinLimits(date: Date, now: Date) {
    const maximum = maximumAt(now);
    if (minimumDate && date < minimumDate) return minimumDate;
    return maximum && date > maximum ? maximum : date;
  }

  return (
    <DateTimeField
      {...field}
      mode="date"
      text={text ?? value ?? ''}
      pickerAt={(now) => ({
        value: withinLimits(local(value).isValid() ? local(value).toDate() : now, now),
        minimumDate,
        maximumDate: maximumAt(now),
      })}
      // Some Android pickers let a day beyond their limit through, and wheels pass such days on their way.
      onPick={(day, now) => onChange(convertToServerOnlyDate(withinLimits(day, now)))}
    />
  );
}
