import { operation, requestSlice } from '@/foundation/request';
import { recordWrites } from './recordWrites';

const writes = recordWrites('patientCondition');

/** Unlike the other kinds, each write of a condition has a slice of its own. */
export const conditionActions = {
  add: operation({ type: 'ADD_PATIENT_CONDITION', field: 'addPatientCondition', run: writes.add }),
  update: operation({
    type: 'UPDATE_PATIENT_CONDITION',
    field: 'updatePatientCondition',
    run: writes.update,
  }),
  remove: operation({
    type: 'DELETE_PATIENT_CONDITION',
    field: 'deletePatientCondition',
    run: writes.remove,
  }),
};

export const AddPatientConditionReducer = requestSlice([conditionActions.add]);
export const UpdatePatientConditionReducer = requestSlice([conditionActions.update]);
export const DeletePatientConditionReducer = requestSlice([conditionActions.remove]);
