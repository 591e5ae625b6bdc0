import type { PrescriptionLookupItem } from './choices';
import { addLabRequisition, addLabToCategory, labCatalogue } from './labs';
import { brandNames, durations, frequencies, routes } from './lookups';
import { addPrescription, deletePrescription, updatePrescription } from './prescriptions';
import { textUpdates } from './textRecords';

type List = PrescriptionLookupItem[];

export const {
  request: updateAppointmentDiagnosisAction,
  success: updateAppointmentDiagnosisSuccessAction,
  failure: updateAppointmentDiagnosisErrorAction,
  toggle: updateAppointmentDiagnosisUpdateSuccessOrErrorToggleAction,
} = textUpdates.diagnosis;

export const {
  request: updateAppointmentNotesAction,
  success: updateAppointmentNotesSuccessAction,
  failure: updateAppointmentNotesErrorAction,
  toggle: updateAppointmentNotesUpdateSuccessOrErrorToggleAction,
} = textUpdates.doctorNotes;

export const {
  request: updateAppointmentInstructionsAction,
  success: updateAppointmentInstructionsSuccessAction,
  failure: updateAppointmentInstructionsErrorAction,
  toggle: updateAppointmentInstructionsUpdateSuccessOrErrorToggleAction,
} = textUpdates.followUpInstructions;

export const {
  request: updateAppointmentPrescriptionTextAction,
  success: updateAppointmentPrescriptionTextSuccessAction,
  failure: updateAppointmentPrescriptionTextErrorAction,
  toggle: updateAppointmentPrescriptionTextUpdateSuccessOrErrorToggleAction,
} = textUpdates.prescription;

export const {
  request: getPrescriptionBrandNamesAction,
  success: getPrescriptionBrandNamesSuccessAction,
  failure: getPrescriptionBrandNamesErrorAction,
  toggle: getPrescriptionBrandNamesSuccessOrErrorToggleAction,
} = brandNames;

export const {
  request: getPrescriptionRoutesAction,
  success: getPrescriptionRoutesSuccessAction,
  failure: getPrescriptionRoutesErrorAction,
  toggle: getPrescriptionRoutesSuccessOrErrorToggleAction,
} = routes;

export const {
  request: getPrescriptionFrequenciesAction,
  failure: getPrescriptionFrequenciesErrorAction,
  toggle: getPrescriptionFrequenciesSuccessOrErrorToggleAction,
} = frequencies;
export const getPrescriptionFrequenciesSuccessAction = (
  prescriptionFrequencies: List,
  frequencyUnits: List,
) => frequencies.success({ prescriptionFrequencies, frequencyUnits });

export const {
  request: getPrescriptionDurationAction,
  failure: getPrescriptionDurationErrorAction,
  toggle: getPrescriptionDurationSuccessOrErrorToggleAction,
} = durations;
export const getPrescriptionDurationSuccessAction = (prescriptionDuration: List, durationUnits: List) =>
  durations.success({ prescriptionDuration, durationUnits });

export const {
  request: addAppointmentPrescriptionAction,
  success: addAppointmentPrescriptionSuccessAction,
  failure: addAppointmentPrescriptionErrorAction,
  toggle: addAppointmentPrescriptionUpdateSuccessOrErrorToggleAction,
} = addPrescription;

export const {
  request: updateAppointmentPrescriptionAction,
  success: updateAppointmentPrescriptionSuccessAction,
  failure: updateAppointmentPrescriptionErrorAction,
  toggle: updateAppointmentPrescriptionUpdateSuccessOrErrorToggleAction,
} = updatePrescription;

export const {
  request: deleteAppointmentPrescriptionAction,
  success: deleteAppointmentPrescriptionSuccessAction,
  failure: deleteAppointmentPrescriptionErrorAction,
  toggle: deleteAppointmentPrescriptionSuccessOrErrorToggleAction,
} = deletePrescription;

export const {
  request: getLabData,
  success: getLabDataSuccess,
  failure: getLabDataError,
  toggle: getLabDataSuccessOrErrorToggle,
} = labCatalogue;

export const {
  request: addLabRequisitionAction,
  success: addLabRequisitionSuccessAction,
  failure: addLabRequisitionErrorAction,
  toggle: addLabRequisitionUpdateSuccessOrErrorToggleAction,
} = addLabRequisition;

export const {
  request: addLabToCategoryAction,
  success: addLabToCategorySuccessAction,
  failure: addLabToCategoryErrorAction,
  reset: resetAddLabToCategory,
} = addLabToCategory;
