import { useState } from 'react';
import { now } from '@/foundation/clock';
import type { AppointmentDTO } from '@/records';
import type { TimedRule } from '../shared/appointmentRules';

/**
 * The open dialog of an appointment's page. It closes when a change of the appointment forbids its action. Time
 * alone never closes it: somebody is typing a reason, and the server may still accept it.
 */
export function useActionDialog<Name extends string>(
  appointment: AppointmentDTO,
  rules: Record<Name, TimedRule>,
) {
  const [opened, setOpened] = useState<{ dialog: Name; at: number }>();
  return {
    dialog: opened && rules[opened.dialog](appointment, opened.at) ? opened.dialog : undefined,
    openDialog: (dialog: Name) => setOpened({ dialog, at: now() }),
    closeDialog: () => setOpened(undefined),
  };
}
