import { operation } from '@/foundation/request';
import { recordWrites } from './recordWrites';

const writes = recordWrites('patientCondition');

export const conditionActions = {
  add: operation({ type: 'ADD_PATIENT_CONDITION', run: writes.add }),
  update: operation({ type: 'UPDATE_PATIENT_CONDITION', run: writes.update }),
  remove: operation({ type: 'DELETE_PATIENT_CONDITION', run: writes.remove }),
};
