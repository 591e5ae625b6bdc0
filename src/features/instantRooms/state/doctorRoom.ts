import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { localAction, requestSlice } from '@/foundation/request';
import type {
  AppointmentId,
  ChannelUserAppointment,
  InstantRoomChannel,
  ServerDateTime,
  Usd,
} from '@/records';
import { doctorRoomRecord, type RoomRecord } from './doctorRoomRecord';

/** What a room is opened with. A doctor's channel is the same for every room, so its end tells two of them apart. */
export interface RoomTerms {
  channel_name: InstantRoomChannel;
  roomEndTime: ServerDateTime;
  fee: Usd;
}

/** What the doctor must read before going on. */
export interface RoomNotice {
  text: string;
  asks?: 'leave' | 'join';
}

export interface DoctorRoom {
  /** "lost": the connection is being renewed, and the room goes on meanwhile. */
  stage: 'closed' | 'connecting' | 'open' | 'lost';
  terms: RoomTerms | null;
  isOnline: boolean;
  /** The one who was called last, until declined, gone or followed by the next. */
  patient: ChannelUserAppointment | null;
  /** The consultation with the current patient, once it has begun. */
  appointmentId: AppointmentId | null;
  /** A patient from before a restart may go back to the line undecided. One who was called since may not. */
  canPassOver: boolean;
  notice: RoomNotice | null;
}

const CLOSED: DoctorRoom = {
  stage: 'closed',
  terms: null,
  isOnline: true,
  patient: null,
  appointmentId: null,
  canPassOver: true,
  notice: null,
};

export const doctorRoomOpened = localAction<RoomTerms>('DOCTOR_ROOM_OPENED');
/** What this phone still knew of a room that goes on. */
export const doctorRoomRestored = localAction<Partial<DoctorRoom>>('DOCTOR_ROOM_RESTORED');
export const doctorRoomEntered = localAction('DOCTOR_ROOM_ENTERED');
export const doctorRoomLost = localAction('DOCTOR_ROOM_LOST');
export const doctorRoomClosed = localAction('DOCTOR_ROOM_CLOSED');
export const availabilityChanged = localAction<boolean>('DOCTOR_ROOM_AVAILABILITY_CHANGED');
export const patientCalled = localAction<ChannelUserAppointment>('DOCTOR_ROOM_PATIENT_CALLED');
/** The back end names the current patient again. */
export const patientConfirmed = localAction<ChannelUserAppointment>('DOCTOR_ROOM_PATIENT_CONFIRMED');
export const patientGone = localAction('DOCTOR_ROOM_PATIENT_GONE');
export const consultationStarted = localAction<AppointmentId>('DOCTOR_ROOM_CONSULTATION_STARTED');
export const showRoomNotice = localAction<RoomNotice | null>('SHOW_DOCTOR_ROOM_NOTICE');

export const roomIn = (state: { DoctorRoomReducer: DoctorRoom }) => state.DoctorRoomReducer;
/** The doctor is in it. An answer that comes later is about a room that is over. */
export const isHeld = ({ stage }: DoctorRoom) => stage === 'open' || stage === 'lost';

type With<Payload> = { payload: Payload };
const to = (stage: DoctorRoom['stage']) => ({ stage });

/** What a record leaves out stays as it was. */
function merged({ terms, patient, appointmentId }: DoctorRoom, record: RoomRecord) {
  if (!terms) return {};
  const isOfPatient = !!patient && record.patientId === patient.user_id;
  return {
    terms: {
      ...terms,
      roomEndTime: record.roomEndTime ?? terms.roomEndTime,
      fee: record.fee ?? terms.fee,
    },
    appointmentId: (isOfPatient && record.appointmentId) || appointmentId,
  };
}

/** The doctor's side of an instant room. It outlives the screen: the doctor stays in the room while using others. */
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
      isHeld(room) ? { patient, appointmentId: null, canPassOver: false, notice: null } : {},
    [patientConfirmed.type]: (room, { payload: patient }: With<ChannelUserAppointment>) => {
      const isSame = patient.user_id === room.patient?.user_id;
      return isHeld(room) ? { patient, appointmentId: isSame ? room.appointmentId : null } : {};
    },
    [patientGone.type]: () => ({ patient: null, appointmentId: null }),
    [consultationStarted.type]: (_, { payload: appointmentId }: With<AppointmentId>) => ({ appointmentId }),
    [showRoomNotice.type]: (_, { payload: notice }: With<RoomNotice | null>) => ({ notice }),
  },
});

/** Called in, and neither declined nor seen yet. */
export const isInReview = ({ patient, appointmentId }: DoctorRoom) =>
  !!patient && !appointmentId && patient.status <= Status.INSTANT_REVIEW;

/** What "Next Patient" leads to. While the count is not known, the back end says whether anybody waits. */
export function nextPatientStep(room: DoctorRoom, waiting: number | null) {
  const isAnybodyNext = waiting !== 0;
  if (isInReview(room) && !(isAnybodyNext && room.canPassOver)) return 'decide';
  return isAnybodyNext ? 'call' : 'nobody';
}
