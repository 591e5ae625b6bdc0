import type {
  AddLabRequisitionRequest,
  AppointmentId,
  AppointmentLabGroup,
  AppointmentLabMeta,
} from '@/records';
import { labsOf } from '../state/labsOf';

/** A lab or a stored diagnostic has its `id`; a diagnostic that was just typed has its `meta`. */
export interface SelectedLab {
  name: string;
  id?: number;
  meta?: AppointmentLabMeta;
}

export interface SelectedLabGroup {
  name: string;
  labs: SelectedLab[];
}

/** The groups that the doctor has changed, each whole, by name. */
export type GroupEdits = ReadonlyMap<string, SelectedLab[]>;

/** The appointment's order with the doctor's changes over it, so that a newer record undoes none of them. */
export function selectionOf(ordered: AppointmentLabGroup[], edits: GroupEdits): SelectedLabGroup[] {
  const stored = new Map<string, SelectedLab[]>();
  for (const group of ordered) stored.set(group.name, [...(stored.get(group.name) ?? []), ...labsOf(group)]);
  return [...new Map([...stored, ...edits])]
    .map(([name, labs]) => ({ name, labs }))
    .filter(({ labs }) => labs.length > 0);
}

/** Under the name that the server will give it. */
export const typedDiagnostic = (meta: AppointmentLabMeta): SelectedLab => ({
  name: `${meta.type}, Body Area: ${meta.bodyArea}, Notes: ${meta.notes}`,
  meta,
});

export function requisitionOf(
  selected: SelectedLabGroup[],
  appointmentId: AppointmentId,
): AddLabRequisitionRequest {
  const all = selected.flatMap(({ labs }) => labs);
  const appointmentLabMetas = all.flatMap(({ meta }) => meta ?? []);
  return {
    appointmentId,
    otherDiagnosticId: appointmentLabMetas.length > 0 ? 1 : 0,
    labIds: all.flatMap(({ id }) => id ?? []),
    appointmentLabMetas,
  };
}
