import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { currentPatientRecords } from '../state/currentPatientRecords';
import { doctorRoomRecord } from '../state/doctorRoomRecord';
import { leaveRoom } from '../state/leaveRoom';
import { patientData } from '../state/patientData';
import { problemDescriptionChange } from '../state/problemDescription';
import { pusherDoctor } from '../state/pusherDoctor';
import { pusherSpecialty } from '../state/pusherSpecialty';
import { availabilityChange, declineAll, encounterStart, patientStatusChange } from '../state/roomWrites';
import { patientCount, waitingList } from '../state/waitingLine';
import { instantBooking, instantCancellation, instantEnd, instantPatientData } from './operations';

export const instantRoomsCreators = {
  ...creatorsOf('getPatientData', patientData, { reset: 'resetPatientData' }),
  ...creatorsOf('changeProblemDescriptionInstantAppointment', problemDescriptionChange),
  ...creatorsOf('pusherLeaveRoom', leaveRoom),
  ...creatorsOf('bookPusherAppointment', instantBooking),
  ...creatorsOf('cancelPatientInstantAppointment', instantCancellation),
  ...creatorsOf('endPatientAppointment', instantEnd),
  ...creatorsOf('getPatientDataInstantAppointment', instantPatientData),
  ...creatorsOf('pusherDoctorData', doctorRoomRecord, { reset: 'resetPusherDoctorDataAction' }),
  ...creatorsOf('changeAvailabilityStatusInstantAppointment', availabilityChange),
  ...creatorsOf('changePatientStatus', patientStatusChange, { reset: 'resetChannelAppointment' }),
  ...creatorsOf('startPusherEncounter', encounterStart, { reset: 'resetStartPusherEncounterAction' }),
  ...creatorsOf('getPatientCount', patientCount, { reset: 'resetPatientCountAction' }),
  ...creatorsOf('getListOfPatientsInRoom', waitingList),
  ...creatorsOf('declineAllAppointments', declineAll),
  ...creatorsOf('fetchPatientDataForDoctorViewInstantAppointment', currentPatientRecords, {
    reset: 'resetFetchPatientDataForDoctorViewInstantAppointmentAction',
  }),
  ...creatorsOf('pusherSpecialty', pusherSpecialty, { reset: 'pusherSpecialtyResetAction' }),
  ...creatorsOf('pusherDoctor', pusherDoctor, { reset: 'resetPusherDoctorAction' }),
};
