import type { ReactNode } from 'react';

/** The picker is open for as long as it is mounted. */
export interface DatePickerProps {
  mode: 'date' | 'time';
  /** Where it starts. The part that is not picked, the day or the time, stays as it is here. */
  value: Date;
  /** The first and the last day on offer. */
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 15 | 30;
  /** What a screen reader calls it. */
  label: string;
  /** Without a date when the user dismissed it. */
  onAnswer(date?: Date): void;
  /** Every turn of the wheels, where the system's picker is no dialog. Not yet the answer. */
  onTurn?(date: Date): void;
  /** Draws the button that confirms a choice, where the system's picker brings none. */
  renderConfirm(confirm: () => void): ReactNode;
  /** Draws something around the picker, where that is no dialog of the system's. */
  renderFrame?: (picker: ReactNode) => ReactNode;
}
