import type {
  AddLabRequisitionRequest,
  AppointmentId,
  AppointmentLabGroup,
  AppointmentLabMeta,
} from '@/records';
import { diagnosticName, labsOf } from '../state/labsOf';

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

/** What the doctor has added to and removed from the stored order, by the name of the group. */
export type GroupEdits = Record<string, { added: SelectedLab[]; removed: number[] }>;

const isIn = (labs: SelectedLab[], { id }: SelectedLab) =>
  id !== undefined && labs.some((other) => other.id === id);

function orderedIn(ordered: AppointmentLabGroup[]) {
  const groups = new Map<string, SelectedLab[]>();
  for (const group of ordered) groups.set(group.name, [...(groups.get(group.name) ?? []), ...labsOf(group)]);
  return groups;
}

/** The stored order with the doctor's changes applied. Kept apart, they survive when the appointment is read again. */
export function selectionOf(ordered: AppointmentLabGroup[], edits: GroupEdits): SelectedLabGroup[] {
  const groups = orderedIn(ordered);
  for (const [name, { added, removed }] of Object.entries(edits)) {
    const kept = (groups.get(name) ?? []).filter(({ id }) => !id || !removed.includes(id));
    groups.set(name, [...kept, ...added.filter((lab) => !isIn(kept, lab))]);
  }
  return [...groups].map(([name, labs]) => ({ name, labs })).filter(({ labs }) => labs.length > 0);
}

/** The edits without unchanged groups; undefined when nothing differs from the stored order any more. */
function changedIn(edits: GroupEdits): GroupEdits | undefined {
  const changed = Object.entries(edits).filter(([, { added, removed }]) => added.length + removed.length > 0);
  return changed.length > 0 ? Object.fromEntries(changed) : undefined;
}

/** The edits that make the group `name` hold exactly `labs`. */
export function withGroup(
  edits: GroupEdits | undefined,
  ordered: AppointmentLabGroup[],
  name: string,
  labs: SelectedLab[],
): GroupEdits | undefined {
  const before = orderedIn(ordered).get(name) ?? [];
  return changedIn({
    ...edits,
    [name]: {
      added: labs.filter((lab) => !isIn(before, lab)),
      removed: before.filter((lab) => !isIn(labs, lab)).flatMap(({ id }) => id ?? []),
    },
  });
}

/** The edits without the removals. Only additions outlive the page: an old removal must not undo a newer order. */
export const additionsIn = (edits: GroupEdits) =>
  changedIn(
    Object.fromEntries(Object.entries(edits).map(([name, { added }]) => [name, { added, removed: [] }])),
  );

export const typedDiagnostic = (meta: AppointmentLabMeta): SelectedLab => ({
  name: diagnosticName(meta),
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
