/*
 * Exports the action creators of the membership operations under flat names, in the same way as
 * the clinic creators. The operations own the action names and the requests; only the status
 * update gets a wrapper here.
 */
import type { ClinicId, DoctorClinicStatus, DoctorId } from '@/records';
import {
  addClinicForDoctor,
  doctorClinics,
  newClinics,
  updateDoctorClinicStatus,
  updateNewClinicsToggle,
} from './memberships';

export const {
  request: fetchClinicDoctorAction,
  success: fetchClinicDoctorSuccessAction,
  failure: fetchClinicDoctorActionError,
  toggle: fetchClinicDoctorActionErrorOrToggleAction,
  reset: resetClinicDoctorAction,
} = doctorClinics;

export const {
  request: getNewClinicsAction,
  success: getNewClinicsSuccessAction,
  failure: getNewClinicsErrorAction,
  toggle: getNewClinicsUpdateSuccessOrErrorToggleAction,
  reset: resetNewClinicsAction,
} = newClinics;

export const updateNewClinicsUpdateSuccessOrErrorToggleAction = updateNewClinicsToggle;

export const {
  request: addClinicForDoctorAction,
  success: addClinicForDoctorSuccessAction,
  failure: addClinicForDoctorErrorAction,
  toggle: addClinicForDoctorSuccessOrErrorToggleAction,
} = addClinicForDoctor;

/**
 * Turns three positional arguments into the one object that the operation takes. The capitals in
 * clinicID and Status have to match StatusChange, since run takes the fields out by those names.
 */
export const updateDoctorClinicStatusAction = (
  clinicID: ClinicId,
  Status: DoctorClinicStatus,
  profileId: DoctorId,
) => updateDoctorClinicStatus.request({ clinicID, Status, profileId });

export const {
  success: updateDoctorClinicSuccessAction,
  failure: updateDoctorClinicErrorAction,
  toggle: updateDoctorClinicStatusOrErrorToggleAction,
} = updateDoctorClinicStatus;
