import { PICKER_LIST } from '@/foundation/config/PICKER_LIST';

/** An entry without a known recurrence, such as an appointment, happens once. */
export function recurrenceText(recursive: unknown) {
  const chosen = PICKER_LIST.RECURSIVE.find(({ id }) => id === String(recursive));
  return (chosen ?? PICKER_LIST.RECURSIVE[0]!).name;
}
