import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { isInDoubt } from '@/foundation/api';
import { localAction, requestSlice } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { AppointmentId, InstantStatus, PatientRoomStay } from '@/records';
import { leaveRoom } from './leaveRoom';
import { joinableStay, standingStay } from './stayRecord';

/** How far a patient's stay in a doctor's room has come. A patient has one stay at a time. */
export type Stage =
  | 'none'
  /** There is a place, or a call to go back to, but the app does not listen to the room: as after a restart. */
  | 'held'
  | 'entering'
  | 'waiting'
  | 'inReview'
  /** The consultation can be joined. */
  | 'calledIn'
  | 'declined'
  /** The doctor has closed the room, or the visit has not taken place. */
  | 'closed';

const STAGE_OF: Record<InstantStatus, Stage> = {
  [Status.INSTANT_PENDING]: 'waiting',
  [Status.INSTANT_REVIEW]: 'inReview',
  [Status.INSTANT_DECLINED]: 'declined',
  [Status.INSTANT_STARTED]: 'calledIn',
  [Status.INSTANT_APPROVED]: 'calledIn',
  [Status.INSTANT_CONDUCTED]: 'calledIn',
  [Status.INSTANT_NOT_CONDUCTED]: 'closed',
  [Status.INSTANT_CANCELLED]: 'closed',
};
export const stageOf = (status: InstantStatus) => STAGE_OF[status];

const FROM_INSIDE: Stage[] = ['waiting', 'inReview', 'calledIn', 'declined', 'closed', 'entering', 'none'];
/** The stages that can follow each stage. News of any other stage comes too late, and changes nothing. */
const NEXT: Record<Stage, Stage[]> = {
  none: ['held', 'entering', 'declined', 'closed'],
  held: ['held', 'entering', 'none', 'declined', 'closed'],
  entering: [...FROM_INSIDE, 'held'],
  waiting: FROM_INSIDE,
  inReview: FROM_INSIDE,
  calledIn: FROM_INSIDE,
  declined: ['entering', 'none'],
  closed: ['entering', 'none'],
};

export const isOver = (stage: Stage) => stage === 'declined' || stage === 'closed';
/** The app is in the room's channel, or on the way into it. */
export const isInside = (stage: Stage) => stage !== 'none' && stage !== 'held' && !isOver(stage);

/**
 * A stay as the server tells it, and since when this phone knows of it: nothing else is sure to tell two
 * stays in a room apart.
 */
export type StayRecord = PatientRoomStay & { knownSince?: number };

const initial = {
  stage: 'none' as Stage,
  record: null as StayRecord | null,
  /** The patient's number in the line; 0 until it is known. */
  myNumber: 0,
  totalPatients: 0,
  isConnected: true,
  /** The doctor has left, or cannot be reached. Once the stay is over, this can be the reason. */
  isDoctorAway: false,
  /**
   * What a dialog asks the patient, on whichever screen: to join this doctor's call, to join the call of another
   * doctor who began it just as the patient left that room, or to leave, since nothing more comes of the stay.
   */
  question: null as 'joinEncounter' | 'joinEarlier' | 'ended' | null,
  /** For 'joinEarlier': the appointment with the doctor whose room was left. */
  earlierCall: null as AppointmentId | null,
  /** The patient has asked to leave, on this phone or another. The end of the stay is then no news. */
  hasAskedToLeave: false,
};
export type PatientStay = typeof initial;

interface Move {
  to: Stage;
  /** Laid over the record that we have, or put in its place when a `knownSince` or another channel marks a new stay. */
  record?: Partial<StayRecord>;
}
export const moveStay = localAction<Move>('INSTANT_STAY_MOVE');
type Heard = Partial<Omit<PatientStay, 'stage' | 'record'>>;
/** News that leaves the stage as it is. */
export const hearOfStay = localAction<Heard>('INSTANT_STAY_HEAR');
/** Asks for the server's record of the stay to be read again. */
export const checkStay = localAction('INSTANT_STAY_CHECK');
/** The patient goes to the call; the place in the room is kept. */
export const joinFromRoom = localAction('INSTANT_STAY_JOIN');

function move(stay: PatientStay, { to, record }: Move): Partial<PatientStay> {
  // A stay that is over stays over, but its reason may still come.
  if (isOver(stay.stage) && isOver(to)) return { record: { ...stay.record!, ...record } };
  if (!NEXT[stay.stage].includes(to)) return {};
  const hasLeft = stay.hasAskedToLeave && isOver(to);
  if (to === 'none' || hasLeft) return initial;
  const isNew =
    !!record?.knownSince || (!!record?.channelName && record.channelName !== stay.record?.channelName);
  const changed = { stage: to, record: { ...(!isNew && stay.record), ...record } as StayRecord };
  if (isOver(to)) return { ...changed, question: 'ended' };
  const isKnown = stay.stage !== 'entering' && !isNew && !!stay.record;
  const isFresh = to === 'entering' || (to === 'held' && !(isKnown && stay.stage === to));
  // The record says that the doctor has called the patient. We may have missed the event by which the room tells
  // this, so the record leads to the same question.
  const isCalled =
    isKnown && record?.status === Status.INSTANT_STARTED && stay.record!.status < Status.INSTANT_STARTED;
  return { ...(isFresh && initial), ...changed, ...(isCalled && { question: 'joinEncounter' }) };
}

export const PatientStayReducer = requestSlice([], {
  initial,
  on: {
    [moveStay.type]: (stay, { payload }: ReturnType<typeof moveStay>) => move(stay, payload),
    [hearOfStay.type]: ({ stage, question }, { payload }: ReturnType<typeof hearOfStay>) => {
      if (!isInside(stage) && payload.question !== null) return {};
      const isBack = payload.isDoctorAway === false && question === 'ended';
      return isBack ? { ...payload, question: null } : payload;
    },
    [joinFromRoom.type]: () => ({ question: null }),
    [leaveRoom.types.request]: ({ record, stage }, { payload }: ReturnType<typeof leaveRoom.request>) => {
      if (payload.data.channel_name !== record?.channelName) return {};
      // The stay is over. Nothing is left to give up, so the answer does not matter.
      return isOver(stage) ? initial : { hasAskedToLeave: true };
    },
    [leaveRoom.types.success]: ({ hasAskedToLeave, stage, record }) => {
      if (!hasAskedToLeave) return {};
      // If the doctor has begun the call, the server may keep it open: then there is a way back to it.
      if (!record || stage !== 'calledIn' || !standingStay(record)) return initial;
      // Without `knownSince` the stay ends as soon as it counts as conducted: a patient who has left wants no
      // second call.
      return { ...initial, stage: 'held', record: { ...record, knownSince: undefined } };
    },
    [leaveRoom.types.failure]: (_, { error }: { error: unknown }) => ({ hasAskedToLeave: isInDoubt(error) }),
  },
});

interface State {
  PatientStayReducer: PatientStay;
}
export const stayIn = (state: State) => state.PatientStayReducer;

/**
 * Whether the room asks the patient to join this appointment's call, or has asked: a push notification
 * need not ask again. Without a connection the room cannot ask.
 */
export function isAskedByRoom(state: State, appointmentId: AppointmentId) {
  const { stage, record, isConnected, question, earlierCall } = stayIn(state);
  if (question === 'joinEarlier' && appointmentId === earlierCall) return true;
  const isAsked = question === 'joinEncounter' || (stage === 'calledIn' && isConnected);
  return isAsked && appointmentId === record?.appointmentId;
}

/** The place or the call that the patient can go back to, whether in the room just now or not. */
export function heldStay(state: State) {
  const { stage, record } = stayIn(state);
  return stage === 'none' || stage === 'entering' ? undefined : joinableStay(record);
}

/** What the waiting room's page is opened with to go back to a stay. */
export const rejoinData = (stay: PatientRoomStay): InstantPusherData => ({
  channel_name: stay.channelName,
  problemDes: stay.problemDetails,
  initialStatus: stay.status,
  isNewAppointment: false,
  isPromo: stay.isPayWithPromo,
  promoMeta: stay.promoMeta,
});
