import { useAtTime } from '@/foundation/clock';
import type { AppointmentDTO } from '@/records';
import type { TimedRule } from './appointmentRules';

/** Which of these rules hold for the appointment now. The page is drawn again when time changes one of them. */
export function useAllowed<Name extends string>(
  appointment: AppointmentDTO,
  rules: Record<Name, TimedRule>,
): Record<Name, boolean> {
  const names = Object.keys(rules) as Name[];
  const holding = useAtTime((now) => names.filter((name) => rules[name](appointment, now)).join());
  const allowed = holding.split(',');
  return Object.fromEntries(names.map((name) => [name, allowed.includes(name)])) as Record<Name, boolean>;
}
