import assert from 'node:assert/strict';
import type { Device } from '../native/Device';

/** The system's picker knows the offsets that the zone had in the past, which the app's engine does not. */
const dayAt = (timestamp: number) =>
  new Date(timestamp).toLocaleDateString('sv', { timeZone: 'Africa/Tripoli' });

export function playDatePicker({ os, screen }: Device) {
  let dialog: { value: number; answer(result: object): void } | undefined;
  const open = ({ value }: { value: number }) => new Promise((answer) => (dialog = { value, answer }));
  const wheels = () => screen.shown().findLast(({ name }) => name === 'RNDateTimePicker');

  function openedOn() {
    const value = os === 'android' ? dialog?.value : wheels()?.props.date;
    assert.ok(typeof value === 'number', 'No date picker is open');
    return value;
  }

  /** Chooses in the open picker. On an iPhone the picker stays open until the test presses Done. */
  function choose(timestamp: number, action: string) {
    if (os === 'android') dialog?.answer({ action, timestamp, utcOffset: 120 });
    else screen.send(wheels()!, 'topChange', { timestamp, utcOffset: 120 });
    dialog = undefined;
  }

  return {
    /** As "YYYY-MM-DD". */
    shownDay: () => dayAt(openedOn()),
    /** Keeps the time of day, as the system does. */
    chooseDay: (day: string) =>
      choose(openedOn() + Date.parse(day) - Date.parse(dayAt(openedOn())), 'dateSetAction'),
    /** As "HH:mm". */
    chooseTime: (time: string) => choose(Date.parse(`${dayAt(openedOn())}T${time}+02:00`), 'timeSetAction'),
    answers: { RNCDatePicker: { open }, RNCTimePicker: { open } },
  };
}
