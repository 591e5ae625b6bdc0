import type { HandlerGroup } from '@/store/runEffects';
import * as keptStay from './keptStay';
import * as patientRequests from './patientRequests';

export const instantRoomsGroups: HandlerGroup[] = [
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
