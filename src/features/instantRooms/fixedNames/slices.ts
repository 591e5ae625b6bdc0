import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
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

const prefixed = (field: string) => ({
  fields: {
    isLoading: `${field}IsLoading`,
    success: `${field}Success`,
    error: `error${field.charAt(0).toUpperCase()}${field.slice(1)}`,
    fetchFirstTime: `${field}FetchFirstTime`,
  },
});

export const FetchPatientDataForDoctorViewInstantAppointmentReducer = requestSlice(
  [flagsOf(currentPatientRecords, 'patientData')],
  {
    on: { [currentPatientRecords.types.reset]: () => ({ fetchFirstTime: false }) },
  },
);

export const PusherDoctorDataReducer = requestSlice([
  flagsOf(doctorRoomRecord, 'pusherDoctorData', prefixed('pusherDoctorData')),
]);

export const BookPusherAppointmentReducer = requestSlice([
  outcomeOf(instantBooking, 'appointmentRes', {
    fields: {
      isLoading: 'appointmentIsLoading',
      success: 'appointmentSuccess',
      error: 'errorAppointment',
      fetchFirstTime: 'appointmentFetchFirstTime',
      appointmentResError: 'appointmentError',
    },
  }),
]);

export const CancelPatientInstantAppointmentReducer = requestSlice([
  outcomeOf(instantCancellation, 'cancelAppointment', { suffix: 'CancelAppointment' }),
]);

export const GetEndPusherAppointmentReducer = requestSlice([
  outcomeOf(instantEnd, 'endPusherAppointment', {
    fields: {
      isLoading: 'endPusherAppointmentIsLoading',
      success: 'endPusherAppointmentSuccess',
      error: 'errorendPusherAppointment',
      fetchFirstTime: 'endPusherAppointmentFetchFirstTime',
    },
  }),
]);

export const GetPatientDataInstantAppointmentReducer = requestSlice([
  outcomeOf(instantPatientData, 'patientDataInstantAppointment', prefixed('patientDataInstantAppointment')),
]);

export const PusherLeaveRoomReducer = requestSlice([
  outcomeOf(leaveRoom, 'pusherLeaveRoom', prefixed('pusherLeaveRoom')),
]);

export const GetPatientDataReducer = requestSlice([
  outcomeOf(patientData, 'patientData', prefixed('patientData')),
]);

export const ChangeProblemDescriptionInstantAppointmentReducer = requestSlice([
  outcomeOf(problemDescriptionChange, 'changeProblemDescription', { suffix: 'ChangeProblemDescription' }),
]);

export const PusherDoctorReducer = requestSlice([
  flagsOf(pusherDoctor, 'pusherDoctor', {
    fields: {
      isLoading: 'pusherDoctorisLoading',
      success: 'pusherDoctorsuccess',
      error: 'errorpusherDoctor',
      fetchFirstTime: 'pusherDoctorfetchFirstTime',
    },
  }),
]);

export const PusherSpecialtyReducer = requestSlice([
  flagsOf(pusherSpecialty, 'pusherSpecialty', prefixed('pusherSpecialty')),
]);

export const ChangeAvailabilityStatusInstantAppointmentReducer = requestSlice([
  outcomeOf(availabilityChange, 'changeStatus', { suffix: 'ChangeStatus' }),
]);

export const ChangePatientStatusReducer = requestSlice([
  outcomeOf(patientStatusChange, 'channelUserAppointment'),
]);

export const StartPusherEncounterReducer = requestSlice([
  outcomeOf(encounterStart, 'encounterRes', {
    fields: {
      isLoading: 'encounterIsLoading',
      success: 'encounterSuccess',
      error: 'errorEncounter',
      fetchFirstTime: 'encounterFetchFirstTime',
      encounterResError: 'encounterError',
    },
  }),
]);

export const DeclineAllAppointmentsReducer = requestSlice([
  outcomeOf(declineAll, 'declineAllAppointments', { suffix: 'DeclineAllAppointments' }),
]);

export const GetPatientCountReducer = requestSlice([
  flagsOf(patientCount, 'patientCount', {
    fields: {
      isLoading: 'patientCountisLoading',
      success: 'patientCountSuccess',
      error: 'errorPatientCount',
      fetchFirstTime: 'patientCountfetchFirstTime',
    },
  }),
]);

/** Here neither a request nor a success clears the error flag. The toggle sets `fetchFirstTime` again. */
const keepingError = ({ patientListError = false }: { patientListError?: boolean }) => ({ patientListError });
export const GetListOfAllPatientsInRoomReducer = requestSlice(
  [
    flagsOf(waitingList, 'patientList', {
      fields: {
        isLoading: 'patientListLoading',
        success: 'patientListSuccess',
        error: 'patientListError',
        patientListError: 'errorPatientList',
      },
    }),
  ],
  {
    on: {
      [waitingList.types.request]: keepingError,
      [waitingList.types.success]: keepingError,
      [waitingList.types.toggle]: () => ({ fetchFirstTime: true }),
    },
  },
);
