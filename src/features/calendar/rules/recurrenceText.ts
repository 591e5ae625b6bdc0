import { PICKER_LIST } from '@/foundation/config/PICKER_LIST';

/** What names no known recurrence, as an appointment does, happens once. */
export function recurrenceText(recursive: unknown) {
  const chosen = PICKER_LIST.RECURSIVE.find(({ id }) => id === String(recursive));
  return (chosen ?? PICKER_LIST.RECURSIVE[0]!).name;
}
