import dayjs from 'dayjs';
import { useState, type CSSProperties } from 'react';
import type { DatePickerProps } from './types';

export type { DatePickerProps };

const dayOf = (date?: Date) => date && dayjs(date).locale('en').format('YYYY-MM-DD');
const timeOf = (date: Date) => dayjs(date).locale('en').format('HH:mm');

/** The browser's own field. It reports every digit typed, so the answer waits for a confirmation. */
export function DatePicker(props: DatePickerProps) {
  const { mode, value, minuteInterval, label, onAnswer, renderConfirm } = props;
  const [field, setField] = useState<HTMLInputElement | null>(null);

  function confirm() {
    if (!field?.reportValidity()) return;
    const [day, time] = mode === 'date' ? [field.value, timeOf(value)] : [dayOf(value), field.value];
    onAnswer(new Date(`${day}T${time}`));
  }

  return (
    <div style={row}>
      <input
        ref={setField}
        type={mode}
        data-testid="dateTimePicker"
        aria-label={label}
        autoFocus
        required
        {...(mode === 'date'
          ? { defaultValue: dayOf(value), min: dayOf(props.minimumDate), max: dayOf(props.maximumDate) }
          : { defaultValue: timeOf(value), min: '00:00', step: (minuteInterval ?? 1) * 60 })}
        onKeyDown={({ key }) => {
          if (key === 'Enter') confirm();
          if (key === 'Escape') onAnswer();
        }}
        style={input}
      />
      {renderConfirm(confirm)}
    </div>
  );
}

const row: CSSProperties = { display: 'flex', alignItems: 'center', gap: 8 };
const input: CSSProperties = {
  flex: 2,
  minWidth: 0,
  height: 44,
  boxSizing: 'border-box',
  paddingInline: 12,
  font: '16px system-ui',
};
