import type { HandlerGroup } from '@/store/runEffects';
import * as patientRequests from './patientRequests';

export const instantRoomsGroups: HandlerGroup[] = [
  patientRequests.watchGetPatientData,
  patientRequests.watchChangeProblemDescriptionInstantAppointment,
  patientRequests.watchPusherLeaveRoom,
  patientRequests.watchBookPusherAppointment,
  patientRequests.watchCancelPatientInstantAppointment,
  patientRequests.watchEndPatientAppointment,
  patientRequests.watchGetPatientDataInstantAppointment,
];
