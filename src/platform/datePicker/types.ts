import type { ReactNode } from 'react';

/** The picker is open for as long as it is mounted. */
export interface DatePickerProps {
  mode: 'date' | 'time';
  /** The date that it starts with. Picking a day keeps the time of this date, and picking a time keeps its day. */
  value: Date;
  /** The first and the last day to choose. Some pickers let others through all the same. */
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 15 | 30;
  /** What a screen reader calls the picker. */
  label: string;
  /** Called without a date if the user has dismissed the picker. */
  onAnswer(date?: Date): void;
  /** Called at every turn of the wheels, where the picker has any. This is not yet the answer. */
  onTurn?(date: Date): void;
  /** Draws the button that confirms a choice, where the system's picker brings none. */
  renderConfirm(confirm: () => void): ReactNode;
  /** Draws a frame around the picker, unless the picker is a dialog of the system. */
  renderFrame?: (picker: ReactNode) => ReactNode;
}
