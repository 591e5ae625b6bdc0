import { operation, requestSlice } from '@/foundation/request';
import type { SlicePart, Step } from '@/foundation/request/requestSlice';
import type { RecordKind } from '@/records';
import { recordWrites } from './recordWrites';

/**
 * The operations for a kind with files. `stem` is part of their types, such as "LAB" in ADD_PATIENT_LAB. The three
 * share the types of their outcomes.
 */
function recordActions<Kind extends RecordKind>(kind: Kind, stem: string) {
  const outcome = `PATIENT_${stem}_ACTIONS`;
  const names = {
    success: `${outcome}_SUCCESS`,
    failure: `${outcome}_ERROR`,
    toggle: `${outcome}_SUCCESS_OR_ERROR_TOGGLE`,
  };
  const writes = recordWrites(kind);
  return {
    add: operation({ type: `ADD_PATIENT_${stem}`, names, run: writes.add }),
    update: operation({ type: `UPDATE_PATIENT_${stem}`, names, run: writes.update }),
    remove: operation({ type: `DELETE_PATIENT_${stem}`, names, run: writes.remove }),
  };
}

export const labActions = recordActions('labs', 'LAB');
export const reportActions = recordActions('medicalReport', 'REPORT');
export const procedureActions = recordActions('procedures', 'PROCEDURE');
export const medicationActions = recordActions('medication', 'MEDICATION');
export const genericActions = recordActions('patientGenericHealthRecord', 'GENERIC_HEALTH_RECORDS');

/** Counts the writes of one kind that are under way. There can be several: adds wait for one another. */
function changing<const Kind extends RecordKind>(
  kind: Kind,
  actions: ReturnType<typeof recordActions<Kind>>,
) {
  const count =
    (change: number): Step[1] =>
    (_, state) => ({ [kind]: (state[kind] as number) + change });
  const { success, failure } = actions.add.types;
  const steps: Step[] = [
    ...Object.values(actions).map(({ types }): Step => [types.request, count(1)]),
    [success, count(-1)],
    [failure, count(-1)],
  ];
  return { initial: { [kind]: 0 }, steps } as SlicePart<Record<Kind, number>>;
}

/** How many records of each kind with files are being added, changed or deleted. */
export const RecordChangesReducer = requestSlice([
  changing('labs', labActions),
  changing('medicalReport', reportActions),
  changing('procedures', procedureActions),
  changing('medication', medicationActions),
  changing('patientGenericHealthRecord', genericActions),
]);
