import type { HandlerGroup } from '@/store/runEffects';
import * as doctorRequests from './doctorRequests';
import * as keptStay from './keptStay';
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
];
