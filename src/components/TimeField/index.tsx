import dayjs from 'dayjs';
import { DateTimeField, type CommonFieldProps } from '@/components/DateTimeField';
import { getOnlyTimeForAvailability } from '@/foundation/format/DateUtils';
import { timeOfDay } from '@/foundation/format/readDate';
import type { DatePickerProps } from '@/platform/datePicker';

interface TimeFieldProps extends CommonFieldProps, Pick<DatePickerProps, 'minuteInterval'> {
  /** "HH:mm" in every language, so that times compare as texts. */
  value?: string | null;
  /** Shown until a time has been chosen. */
  before?: Date;
  onChange: (time: string) => void;
}

/** A field for a time of day. Its picker opens on the present time while there is no value. */
export function TimeField({ value, before, onChange, minuteInterval, ...field }: TimeFieldProps) {
  const time = timeOfDay(value);

  // An iPhone's wheels show whole steps, but until they are turned they answer with what they were given. So we
  // give them a whole step.
  const wholeStepBefore = (openedAt: Date) =>
    dayjs(openedAt).subtract(openedAt.getMinutes() % (minuteInterval ?? 1), 'minute');

  return (
    <DateTimeField
      {...field}
      mode="time"
      text={getOnlyTimeForAvailability(time.isValid() ? time : before)}
      pickerAt={(openedAt) => ({
        value: (time.isValid() ? time : wholeStepBefore(openedAt)).toDate(),
        minuteInterval,
      })}
      onPick={(picked) => onChange(dayjs(picked).format('HH:mm'))}
    />
  );
}
