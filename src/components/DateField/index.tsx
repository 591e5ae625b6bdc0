import { DateTimeField, type CommonFieldProps } from '@/components/DateTimeField';
import { convertToServerOnlyDate } from '@/foundation/format/dates';
import { local } from '@/foundation/format/readDate';
import type { ServerDate } from '@/records';

export interface DateFieldProps extends CommonFieldProps {
  value?: ServerDate | null;
  /** Never gets a day beyond the limits. */
  onChange: (day: ServerDate) => void;
  /** Shown in the field in place of the value's own "DD-MM-YYYY". */
  text?: string;
  /** Without limits any day can be chosen. */
  minimumDate?: Date;
  /** "today" means the day on which the picker opens. */
  maximumDate?: Date | 'today';
}

/** A field for a day. Its picker opens on today while the value is missing or unreadable. */
export function DateField({ value, onChange, text, minimumDate, maximumDate, ...field }: DateFieldProps) {
  const maximumAt = (openedAt: Date) => (maximumDate === 'today' ? openedAt : maximumDate);

  function withinLimits(date: Date, openedAt: Date) {
    const maximum = maximumAt(openedAt);
    if (minimumDate && date < minimumDate) return minimumDate;
    return maximum && date > maximum ? maximum : date;
  }

  return (
    <DateTimeField
      {...field}
      mode="date"
      text={text ?? value ?? ''}
      pickerAt={(openedAt) => ({
        value: withinLimits(local(value).isValid() ? local(value).toDate() : openedAt, openedAt),
        minimumDate,
        maximumDate: maximumAt(openedAt),
      })}
      // Some Android pickers let a day beyond their limit through, and so do an iPhone's wheels while they turn.
      onPick={(day, openedAt) => onChange(convertToServerOnlyDate(withinLimits(day, openedAt)))}
    />
  );
}
