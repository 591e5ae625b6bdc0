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

/** A time of day, chosen in the system's picker. That opens on the present while there is no value. */
export function TimeField({ value, before, onChange, minuteInterval, ...field }: TimeFieldProps) {
  const time = timeOfDay(value);

  // An iPhone's wheels show a whole step, but answer with what they were given unless they are turned.
  const onStep = (now: Date) => dayjs(now).subtract(now.getMinutes() % (minuteInterval ?? 1), 'minute');

  return (
    <DateTimeField
      {...field}
      mode="time"
      text={getOnlyTimeForAvailability(time.isValid() ? time : before)}
      pickerAt={(now) => ({ value: (time.isValid() ? time : onStep(now)).toDate(), minuteInterval })}
      onPick={(picked) => onChange(dayjs(picked).format('HH:mm'))}
    />
  );
}
