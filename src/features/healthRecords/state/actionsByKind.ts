import type { Operation } from '@/foundation/request';
import type { RecordKind } from '@/records';
import { conditionActions } from './conditionActions';
import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from './recordActions';
import type { RecordSaveRequest } from './types';

type Write<Payload> = Pick<Operation<Payload, never>, 'toggle'> & {
  request: (payload: Payload) => { type: string };
};

interface Actions<Kind extends RecordKind> {
  add: Write<RecordSaveRequest<Kind>>;
  update: Write<RecordSaveRequest<Kind> & { data: { id: number } }>;
  remove: Write<number>;
}

/** The add, update and delete of each kind, for components that serve all six kinds. */
export const actionsByKind: { [Kind in RecordKind]: Actions<Kind> } = {
  patientCondition: conditionActions,
  labs: labActions,
  medicalReport: reportActions,
  medication: medicationActions,
  procedures: procedureActions,
  patientGenericHealthRecord: genericActions,
};
