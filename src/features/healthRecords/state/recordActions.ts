import { operation, requestSlice } from '@/foundation/request';
import type { SlicePart, Step } from '@/foundation/request/requestSlice';
import type { RecordKind } from '@/records';
import { recordWrites } from './recordWrites';

/** The add, update and delete of a kind with files, as in ADD_PATIENT_LAB. They share the types of their outcomes. */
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

/** A count, since the record of a second form can wait for that of the first. */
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

/** By kind: how many records with files are being added, changed or deleted. */
export const RecordChangesReducer = requestSlice([
  changing('labs', labActions),
  changing('medicalReport', reportActions),
  changing('procedures', procedureActions),
  changing('medication', medicationActions),
  changing('patientGenericHealthRecord', genericActions),
]);
