import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { localAction, requestSlice } from '@/foundation/request';
import type {
  AppointmentId,
  ChannelUserAppointment,
  DoctorInstantRoom,
  InstantRoomChannel,
  ServerDateTime,
  Usd,
} from '@/records';
import { doctorRoomRecord, type RoomRecord } from './doctorRoomRecord';

/**
 * What the doctor opens a room with. All rooms of a doctor have the same channel, so `roomEndTime` tells them apart.
 */
export interface RoomTerms {
  channel_name: InstantRoomChannel;
  roomEndTime: ServerDateTime;
  fee: Usd;
}

/** A message that the doctor must close, or answer, before going on. */
export interface RoomNotice {
  text: string;
  asks?: 'leave' | 'join';
}

export interface DoctorRoom {
  /** "lost": the connection is being renewed, and the room goes on meanwhile. */
  stage: 'closed' | 'connecting' | 'open' | 'lost';
  terms: RoomTerms | null;
  isOnline: boolean;
  /** The current patient: the one who was called last, until declined, gone or followed by the next. */
  patient: ChannelUserAppointment | null;
  /** The consultation with the current patient. The doctor can join it again until asking for the next patient. */
  appointmentId: AppointmentId | null;
  /** The consultation with the current patient has begun, so "Next Patient" asks for no decision about him. */
  encounterJoined: boolean;
  /** The patient before the current one. We only store this: what counts is the server's own record. */
  prevAppointment: DoctorInstantRoom['prevAppointment'];
  /** The server wants the previous patient dealt with first. */
  dealWithPrevious: boolean;
  /** A consultation that has been started, and that the app is to open wherever the doctor is. */
  callToOpen: AppointmentId | null;
  /**
   * True until the app has called a patient, so also after a restart. Until then "Next Patient" can call
   * somebody before the doctor has decided about the current patient, who then waits in line again.
   */
  canPassOver: boolean;
  notice: RoomNotice | null;
}

const CLOSED: DoctorRoom = {
  stage: 'closed',
  terms: null,
  isOnline: true,
  patient: null,
  appointmentId: null,
  encounterJoined: false,
  prevAppointment: null,
  dealWithPrevious: false,
  callToOpen: null,
  canPassOver: true,
  notice: null,
};

export const doctorRoomOpened = localAction<RoomTerms>('DOCTOR_ROOM_OPENED');
/** Brings back what this phone has stored about a room that is still open. */
export const doctorRoomRestored = localAction<Partial<DoctorRoom>>('DOCTOR_ROOM_RESTORED');
export const doctorRoomEntered = localAction('DOCTOR_ROOM_ENTERED');
export const doctorRoomLost = localAction('DOCTOR_ROOM_LOST');
export const doctorRoomClosed = localAction('DOCTOR_ROOM_CLOSED');
export const availabilityChanged = localAction<boolean>('DOCTOR_ROOM_AVAILABILITY_CHANGED');
export const patientCalled = localAction<ChannelUserAppointment>('DOCTOR_ROOM_PATIENT_CALLED');
/** The back end has answered who the current patient is: mostly the one that we know of already. */
export const patientConfirmed = localAction<ChannelUserAppointment>('DOCTOR_ROOM_PATIENT_CONFIRMED');
export const patientGone = localAction('DOCTOR_ROOM_PATIENT_GONE');
export const consultationStarted = localAction<AppointmentId>('DOCTOR_ROOM_CONSULTATION_STARTED');
/** "Next Patient" was pressed, with what it leads to. */
export const nextPatientAsked = localAction<NextPatientStep>('DOCTOR_ROOM_NEXT_PATIENT_ASKED');
export const openRoomCall = localAction<AppointmentId | null>('DOCTOR_ROOM_CALL_TO_OPEN');
export const showRoomNotice = localAction<RoomNotice | null>('SHOW_DOCTOR_ROOM_NOTICE');

export const roomIn = (state: { DoctorRoomReducer: DoctorRoom }) => state.DoctorRoomReducer;
/** The doctor is in the room. An answer that comes at another time is about a room that is over. */
export const isEntered = ({ stage }: DoctorRoom) => stage === 'open' || stage === 'lost';

type With<Payload> = { payload: Payload };
const to = (stage: DoctorRoom['stage']) => ({ stage });

/** Lays the server's record over the room. What it leaves out stays as it was, except `dealWithPrevious`. */
function merged({ terms, patient, appointmentId, prevAppointment }: DoctorRoom, record: RoomRecord) {
  if (!terms) return {};
  const isOfPatient = !!patient && record.patientId === patient.user_id;
  return {
    prevAppointment: record.prevAppointment ?? prevAppointment,
    dealWithPrevious: !!record.dealWithPrevious,
    terms: {
      ...terms,
      roomEndTime: record.roomEndTime ?? terms.roomEndTime,
      fee: record.fee ?? terms.fee,
    },
    appointmentId: (isOfPatient && record.appointmentId) || appointmentId,
  };
}

/** Makes `next` the current patient, and notes the previous one. */
const after = ({ patient, prevAppointment }: DoctorRoom, next: ChannelUserAppointment | null) => ({
  patient: next,
  prevAppointment: patient && patient.user_id !== next?.user_id ? patient.user_id : prevAppointment,
});
const UNSEEN = { appointmentId: null, encounterJoined: false };

/**
 * The doctor's side of an instant room. It outlives the screen: the doctor stays in the room while using other pages.
 */
export const DoctorRoomReducer = requestSlice([], {
  initial: CLOSED,
  on: {
    [doctorRoomOpened.type]: (room, { payload: terms }: With<RoomTerms>) =>
      room.stage === 'closed' ? { ...CLOSED, ...to('connecting'), terms } : {},
    [doctorRoomRestored.type]: (_, { payload }: With<Partial<DoctorRoom>>) => payload,
    [doctorRoomEntered.type]: () => to('open'),
    [doctorRoomLost.type]: ({ stage }) => to(stage === 'open' ? 'lost' : stage),
    [doctorRoomClosed.type]: () => CLOSED,
    [doctorRoomRecord.types.success]: (room, { payload }: With<RoomRecord>) => merged(room, payload),
    [availabilityChanged.type]: (_, { payload: isOnline }: With<boolean>) => ({ isOnline }),
    [patientCalled.type]: (room, { payload: patient }: With<ChannelUserAppointment>) =>
      isEntered(room) ? { ...after(room, patient), ...UNSEEN, canPassOver: false, notice: null } : {},
    [patientConfirmed.type]: (room, { payload: patient }: With<ChannelUserAppointment>) => {
      const isSame = patient.user_id === room.patient?.user_id;
      return isEntered(room) ? { ...after(room, patient), ...(!isSame && UNSEEN) } : {};
    },
    [patientGone.type]: (room) => ({ ...after(room, null), ...UNSEEN }),
    [nextPatientAsked.type]: ({ dealWithPrevious }, { payload: step }: With<NextPatientStep>) => ({
      appointmentId: null,
      dealWithPrevious: dealWithPrevious && step !== 'recover',
    }),
    [consultationStarted.type]: (_, { payload: appointmentId }: With<AppointmentId>) => ({
      appointmentId,
      encounterJoined: true,
    }),
    [openRoomCall.type]: (_, { payload: callToOpen }: With<AppointmentId | null>) => ({ callToOpen }),
    [showRoomNotice.type]: (_, { payload: notice }: With<RoomNotice | null>) => ({ notice }),
  },
});

/** The current patient has been called in, and is neither declined nor seen yet. */
export const isInReview = ({ patient, encounterJoined }: DoctorRoom) =>
  !!patient && !encounterJoined && patient.status <= Status.INSTANT_REVIEW;

export type NextPatientStep =
  /** Ask the server first what has become of the current patient. */
  | 'recover'
  /** Ask the doctor first to decline the current patient, who has not been seen yet. */
  | 'decide'
  | 'call'
  | 'nobody';

/** What "Next Patient" leads to. While the count is not known, the back end says whether anybody waits. */
export function nextPatientStep(room: DoctorRoom, waiting: number | null): NextPatientStep {
  const isAnybodyNext = waiting !== 0;
  if (isAnybodyNext && room.patient && room.dealWithPrevious) return 'recover';
  if (isInReview(room) && !(isAnybodyNext && room.canPassOver)) return 'decide';
  return isAnybodyNext ? 'call' : 'nobody';
}
