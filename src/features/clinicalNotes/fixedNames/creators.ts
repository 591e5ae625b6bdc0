import { creatorsOf, plainCreatorsOf } from '@/foundation/fixedNames/creatorsOf';
import type { PrescriptionLookupItem } from '../state/choices';
import { addLabRequisition, addLabToCategory, labCatalogue } from '../state/labs';
import { brandNames, durations, frequencies, routes } from '../state/lookups';
import { addPrescription, deletePrescription, updatePrescription } from '../state/prescriptions';
import { textUpdates } from '../state/textRecords';

type List = PrescriptionLookupItem[];

export const clinicalNotesCreators = {
  getPrescriptionFrequenciesSuccessAction: (prescriptionFrequencies: List, frequencyUnits: List) =>
    frequencies.success({ prescriptionFrequencies, frequencyUnits }),
  getPrescriptionDurationSuccessAction: (prescriptionDuration: List, durationUnits: List) =>
    durations.success({ prescriptionDuration, durationUnits }),
  ...creatorsOf('updateAppointmentDiagnosis', textUpdates.diagnosis, {
    toggle: 'updateAppointmentDiagnosisUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('updateAppointmentNotes', textUpdates.doctorNotes, {
    toggle: 'updateAppointmentNotesUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('updateAppointmentInstructions', textUpdates.followUpInstructions, {
    toggle: 'updateAppointmentInstructionsUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('getPrescriptionBrandNames', brandNames),
  ...creatorsOf('getPrescriptionRoutes', routes),
  ...creatorsOf('getPrescriptionFrequencies', frequencies, { success: null }),
  ...creatorsOf('getPrescriptionDuration', durations, { success: null }),
  ...creatorsOf('addAppointmentPrescription', addPrescription, {
    toggle: 'addAppointmentPrescriptionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('updateAppointmentPrescription', updatePrescription, {
    toggle: 'updateAppointmentPrescriptionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('deleteAppointmentPrescription', deletePrescription),
  ...plainCreatorsOf('getLabData', labCatalogue, { toggle: 'getLabDataSuccessOrErrorToggle' }),
  ...creatorsOf('addLabRequisition', addLabRequisition, {
    toggle: 'addLabRequisitionUpdateSuccessOrErrorToggleAction',
  }),
  ...creatorsOf('addLabToCategory', addLabToCategory, { toggle: null, reset: 'resetAddLabToCategory' }),
};
