import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { bloodDonor } from '../state/bloodDonor';
import { conditionActions } from '../state/conditionActions';
import { forgetHeldRecord, holdRecord } from '../state/heldRecord';
import {
  labSpecimenTypes,
  labTypes,
  medicationFrequencies,
  medicationRoutes,
  procedureLocations,
  procedureNames,
  procedureTypes,
} from '../state/lookups';
import { ownRecords } from '../state/ownRecords';
import {
  genericActions,
  labActions,
  medicationActions,
  procedureActions,
  reportActions,
} from '../state/recordActions';
import { recordsOfAppointment } from '../state/recordsOfAppointment';

export const BloodDonorReducer = requestSlice([
  outcomeOf(bloodDonor, 'bloodDonorStatus', { fetchFirstTime: false }),
]);

export const AddPatientConditionReducer = requestSlice([
  outcomeOf(conditionActions.add, 'addPatientCondition'),
]);

export const UpdatePatientConditionReducer = requestSlice([
  outcomeOf(conditionActions.update, 'updatePatientCondition'),
]);

export const DeletePatientConditionReducer = requestSlice([
  outcomeOf(conditionActions.remove, 'deletePatientCondition'),
]);

const holding = (holdSuccess: boolean) => () => ({ holdSuccess, fetchFirstTime: false });
export const HoldPatientGenericHealthRecordActionsReducer = requestSlice([], {
  initial: {
    holdSuccess: false,
    holdError: false,
    holdPatientGenericHealthRecordError: null,
    fetchFirstTime: true,
  },
  on: { [holdRecord.type]: holding(true), [forgetHeldRecord.type]: holding(false) },
});

export const DataForAddingHealthRecordsReducer = requestSlice([
  flagsOf(labTypes, 'labTypes', { suffix: 'LabTypes' }),
  flagsOf(labSpecimenTypes, 'labSpecimenTypes', { suffix: 'LabSpecimenTypes' }),
  flagsOf(procedureNames, 'procedureNames', { suffix: 'ProcedureNames' }),
  flagsOf(procedureLocations, 'procedureLocations', { suffix: 'ProcedureLocations' }),
  flagsOf(procedureTypes, 'procedureTypes', { suffix: 'ProcedureTypes' }),
  flagsOf(medicationRoutes, 'medicationRoutes', { suffix: 'MedicationRoutes' }),
  flagsOf(medicationFrequencies, 'medicationFrequencies', { suffix: 'MedicationFrequencies' }),
]);

export const FetchPatientHealthRecordsReducer = requestSlice([flagsOf(ownRecords, 'patientData')], {
  on: { [ownRecords.types.toggle]: () => ({ patientData: null }) },
});

export const PatientGenericHealthRecordsByAppointmentIdReducer = requestSlice(
  [
    flagsOf(recordsOfAppointment, 'patientGenericHealthRecords', {
      fields: { isLoading: 'genericLoading', success: 'genericSuccess', error: 'genericError' },
    }),
  ],
  {
    on: {
      [recordsOfAppointment.types.toggle]: ({ patientGenericHealthRecordsError }) => ({
        patientGenericHealthRecordsError,
      }),
    },
  },
);

interface KindNames {
  /** The field that holds the last answer. */
  field: string;
  /** The start of the flags' names, such as "lab" in `labLoading`. */
  prefix: string;
  /** The values that the toggle sets, besides emptying the answer. */
  afterToggle?: { currentAction?: null; fetchFirstTime?: boolean };
}
type Observed = Parameters<typeof outcomeOf>[0];
function changesOf(
  { add, update, remove }: Record<'add' | 'update' | 'remove', Observed>,
  { field, prefix, afterToggle = { currentAction: null, fetchFirstTime: false } }: KindNames,
) {
  const fields = { isLoading: `${prefix}Loading`, success: `${prefix}Success`, error: `${prefix}Error` };
  return requestSlice(
    [add, update, remove].map((write) => outcomeOf(write, field, { fields })),
    {
      initial: { currentAction: null as 'add' | 'update' | 'delete' | null },
      on: {
        [add.types.request]: () => ({ currentAction: 'add' as const }),
        [update.types.request]: () => ({ currentAction: 'update' as const }),
        [remove.types.request]: () => ({ currentAction: 'delete' as const }),
        [add.types.toggle]: () => ({ [field]: null, ...afterToggle }),
      },
    },
  );
}
export const patientLabActionsReducer = changesOf(labActions, { field: 'patientLabActions', prefix: 'lab' });
export const PatientReportActionsReducer = changesOf(reportActions, {
  field: 'patientReportActions',
  prefix: 'report',
});
export const PatientProcedureActionsReducer = changesOf(procedureActions, {
  field: 'patientProcedureActions',
  prefix: 'procedure',
});
export const PatientMedicationActionsReducer = changesOf(medicationActions, {
  field: 'patientMedicationActions',
  prefix: 'medic',
  afterToggle: { currentAction: null, fetchFirstTime: true },
});
export const PatientGenericHealthRecordActionsReducer = changesOf(genericActions, {
  field: 'patientGenericHealthRecord',
  prefix: 'generic',
  afterToggle: { fetchFirstTime: false },
});
