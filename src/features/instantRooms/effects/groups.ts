import type { HandlerGroup } from '@/store/runEffects';
import * as doctorRequests from './doctorRequests';
import { watchDoctorAbsence } from './doctorAbsence';
import * as keptStay from './keptStay';
import { watchPatientRoom, watchRoomEntry } from './patientRoom';
import * as patientRequests from './patientRequests';

export const instantRoomsGroups: HandlerGroup[] = [
  ...Object.values(doctorRequests),
  patientRequests.watchGetPatientData,
  patientRequests.watchChangeProblemDescriptionInstantAppointment,
  patientRequests.watchPusherLeaveRoom,
  patientRequests.watchBookPusherAppointment,
  patientRequests.watchCancelPatientInstantAppointment,
  patientRequests.watchEndPatientAppointment,
  patientRequests.watchGetPatientDataInstantAppointment,
  keptStay.watchKeptStay,
  keptStay.watchRestoredStay,
  keptStay.watchStayChecks,
  watchDoctorAbsence,
  watchRoomEntry,
  watchPatientRoom,
];
