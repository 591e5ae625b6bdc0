import type { HandlerGroup } from '@/store/runEffects';
import { watchDoctorAbsence } from './doctorAbsence';
import * as doctorRequests from './doctorRequests';
import * as doctorRoom from './doctorRoom';
import * as keptStay from './keptStay';
import * as openRooms from './openRooms';
import * as patientRequests from './patientRequests';
import * as patientRoom from './patientRoom';

export const instantRoomsGroups: HandlerGroup[] = [
  ...Object.values(doctorRequests),
  ...Object.values(doctorRoom),
  ...Object.values(patientRequests),
  ...Object.values(keptStay),
  ...Object.values(patientRoom),
  ...Object.values(openRooms),
  watchDoctorAbsence,
];
