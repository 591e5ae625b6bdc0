import { operation, requestSlice } from '@/foundation/request';
import type { Run } from '@/foundation/request/operation';
import type { Step } from '@/foundation/request/requestSlice';
import type { RecordKind } from '@/records';
import { recordWrites } from './recordWrites';

interface Declaration<Kind, Field, Prefix> {
  kind: Kind;
  /** As in ADD_PATIENT_LAB. */
  stem: string;
  /** Holds the last answer. */
  field: Field;
  /** As in `labLoading`. */
  prefix: Prefix;
  /** What the toggle leaves in the slice beside an empty answer. */
  afterToggle?: { currentAction?: null; fetchFirstTime?: boolean };
}

/** The add, update and delete of a kind with files. They share one slice, and the types of their outcomes. */
function recordActions<Kind extends RecordKind, const Field extends string, const Prefix extends string>({
  kind,
  stem,
  field,
  prefix,
  afterToggle = { currentAction: null, fetchFirstTime: false },
}: Declaration<Kind, Field, Prefix>) {
  const outcome = `PATIENT_${stem}_ACTIONS`;
  const names = {
    success: `${outcome}_SUCCESS`,
    failure: `${outcome}_ERROR`,
    toggle: `${outcome}_SUCCESS_OR_ERROR_TOGGLE`,
  };
  const fields = {
    isLoading: `${prefix}Loading`,
    success: `${prefix}Success`,
    error: `${prefix}Error`,
  } as const;
  const declare = <Payload, Data>(verb: string, run: Run<Payload, Data>) =>
    operation({ type: `${verb}_PATIENT_${stem}`, names, field, fields, run });

  const writes = recordWrites(kind);
  const add = declare('ADD', writes.add);
  const update = declare('UPDATE', writes.update);
  const remove = declare('DELETE', writes.remove);
  const current = {
    initial: { currentAction: null as 'add' | 'update' | 'delete' | null },
    steps: [
      [add.types.request, () => ({ currentAction: 'add' })],
      [update.types.request, () => ({ currentAction: 'update' })],
      [remove.types.request, () => ({ currentAction: 'delete' })],
      [names.toggle, () => ({ [field]: null, ...afterToggle })],
    ] satisfies Step[],
  };
  return { add, update, remove, reducer: requestSlice([add, update, remove, current]) };
}

export const labActions = recordActions({
  kind: 'labs',
  stem: 'LAB',
  field: 'patientLabActions',
  prefix: 'lab',
});

export const reportActions = recordActions({
  kind: 'medicalReport',
  stem: 'REPORT',
  field: 'patientReportActions',
  prefix: 'report',
});

export const procedureActions = recordActions({
  kind: 'procedures',
  stem: 'PROCEDURE',
  field: 'patientProcedureActions',
  prefix: 'procedure',
});

export const medicationActions = recordActions({
  kind: 'medication',
  stem: 'MEDICATION',
  field: 'patientMedicationActions',
  prefix: 'medic',
  afterToggle: { currentAction: null, fetchFirstTime: true },
});

export const genericActions = recordActions({
  kind: 'patientGenericHealthRecord',
  stem: 'GENERIC_HEALTH_RECORDS',
  field: 'patientGenericHealthRecord',
  prefix: 'generic',
  afterToggle: { fetchFirstTime: false },
});
