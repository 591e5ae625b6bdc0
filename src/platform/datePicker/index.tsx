import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, View } from 'react-native';
import type { DatePickerProps } from './types';

export type { DatePickerProps };

// We open the dialog by a call. As an element it would jump back to its start at every render of the screen.
function AndroidDialog({ mode, value, minimumDate, maximumDate, minuteInterval, onAnswer }: DatePickerProps) {
  const answer = useEffectEvent(onAnswer);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      testID: 'dateTimePicker',
      ...{ mode, value, minimumDate, maximumDate, minuteInterval },
      // The clock face cannot skip minutes.
      display: minuteInterval ? 'spinner' : 'default',
      onValueChange: (_event, date) => answer(date),
      onDismiss: () => answer(),
    }),
  );
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}

// An iPhone reports every turn of a wheel, so the first report is not yet the answer.
function Wheels({ value, label, renderConfirm, renderFrame, onAnswer, onTurn, ...limits }: DatePickerProps) {
  const [draft, setDraft] = useState(value);

  function turn(date: Date) {
    setDraft(date);
    onTurn?.(date);
  }
  const wheels = (
    <View style={{ alignItems: 'center' }}>
      <DateTimePicker
        testID="dateTimePicker"
        accessibilityLabel={label}
        {...limits}
        display="spinner"
        themeVariant="light"
        value={draft}
        onValueChange={(_event, date) => turn(date)}
      />
      {renderConfirm(() => onAnswer(draft))}
    </View>
  );
  return renderFrame?.(wheels) ?? wheels;
}

const SystemPicker = Platform.OS === 'ios' ? Wheels : AndroidDialog;

const noonOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

/**
 * For a past date the JavaScript engine takes today's offset of the time zone, the system's picker that of the date.
 * So they can disagree about the day to which a midnight belongs, and we hand days to the picker as noon.
 */
function DayPicker({ value, minimumDate, maximumDate, onAnswer, onTurn, ...rest }: DatePickerProps) {
  const atOwnTime = (day: Date) =>
    new Date(new Date(value).setFullYear(day.getFullYear(), day.getMonth(), day.getDate()));
  return (
    <SystemPicker
      {...rest}
      value={noonOf(value)}
      minimumDate={minimumDate && noonOf(minimumDate)}
      maximumDate={maximumDate && noonOf(maximumDate)}
      onAnswer={(day) => onAnswer(day && atOwnTime(day))}
      onTurn={(day) => onTurn?.(atOwnTime(day))}
    />
  );
}

export const DatePicker = (props: DatePickerProps) =>
  props.mode === 'date' ? <DayPicker {...props} /> : <SystemPicker {...props} />;
