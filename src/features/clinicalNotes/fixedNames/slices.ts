import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { addLabRequisition, addLabToCategory, labCatalogue } from '../state/labs';
import { brandNames, durations, frequencies, routes } from '../state/lookups';
import { addPrescription, deletePrescription, updatePrescription } from '../state/prescriptions';
import { textUpdates } from '../state/textRecords';

/**
 * Unlike in the slices of other reads, a new request leaves `success` and `error` as they were, and the toggle sets
 * `fetchFirstTime`.
 */
export const GetLabDataReducer = requestSlice([flagsOf(labCatalogue, 'labData')], {
  on: {
    [labCatalogue.types.request]: ({ success, error }) => ({ success, error }),
    [labCatalogue.types.toggle]: () => ({ fetchFirstTime: true }),
  },
});

export const AddLabRequisitionReducer = requestSlice(
  [
    outcomeOf(addLabRequisition, 'addLabRequisition', { fetchFirstTime: false }),
    outcomeOf(addLabToCategory, 'addLabToCategory', {
      suffix: 'AddLabToCategory',
      fields: { successAddLabToCategory: 'addLabToCategorySuccess' },
      fetchFirstTime: false,
      forgetsFailure: true,
    }),
  ],
  { on: { [addLabToCategory.types.request]: () => ({ addLabToCategory: null }) } },
);

const eachList = (_: unknown, { type, ...lists }: { type: string }) => lists;
export const DoctorAddPrescriptionReducer = requestSlice(
  [
    flagsOf(brandNames, 'prescriptionBrandNames', { suffix: 'PrescriptionBrandNames' }),
    flagsOf(routes, 'prescriptionRoutes', { suffix: 'PrescriptionRoutes' }),
    flagsOf(frequencies, 'frequencyLists', {
      suffix: 'PrescriptionFrequencies',
      fields: { frequencyListsError: 'prescriptionFrequenciesError' },
    }),
    flagsOf(durations, 'durationLists', {
      suffix: 'PrescriptionDuration',
      fields: { durationListsError: 'prescriptionDurationError' },
    }),
  ],
  {
    // The answers about frequencies and durations hold two lists each, and every list also has a field of its own.
    initial: {
      prescriptionFrequencies: null,
      frequencyUnits: null,
      prescriptionDuration: null,
      durationUnits: null,
    },
    on: { [frequencies.types.success]: eachList, [durations.types.success]: eachList },
  },
);

export const AddAppointmentPrescriptionReducer = requestSlice([
  outcomeOf(addPrescription, 'addAppointmentPrescription', { fetchFirstTime: false }),
]);

export const UpdateAppointmentPrescriptionReducer = requestSlice([
  outcomeOf(updatePrescription, 'updateAppointmentPrescription'),
]);

export const DeleteAppointmentPrescriptionReducer = requestSlice([
  outcomeOf(deletePrescription, 'deleteAppointmentPrescription'),
]);

const text = (update: Parameters<typeof outcomeOf>[0], name: string) =>
  outcomeOf(update, `update${name}`, { suffix: `Update${name}`, fetchFirstTime: false });
export const UpdateAppointmentDataReducer = requestSlice([
  text(textUpdates.diagnosis, 'Diagnosis'),
  text(textUpdates.doctorNotes, 'Notes'),
  text(textUpdates.prescription, 'Prescription'),
  text(textUpdates.followUpInstructions, 'Instructions'),
]);
