import { AppointmentStatus as Status } from '@/features/appointments/state/AppointmentStatus';
import { isInDoubt } from '@/foundation/api';
import { localAction, requestSlice } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import type { AppointmentId, InstantStatus, PatientRoomStay } from '@/records';
import { leaveRoom } from './leaveRoom';
import { joinableStay, standingStay } from './stayRecord';

/** How a patient stands with a doctor's room. There is one stay at a time. */
export type Stage =
  | 'none'
  /** Known from before the app was started: the place is kept, but the room is not heard. */
  | 'held'
  | 'entering'
  | 'waiting'
  | 'inReview'
  /** The consultation can be joined. */
  | 'calledIn'
  | 'declined'
  /** The doctor has closed the room, or the visit never came about. */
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
/** What may happen next. News of any other kind comes too late, and changes nothing. */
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
/** The room is heard. */
export const isInside = (stage: Stage) => stage !== 'none' && stage !== 'held' && !isOver(stage);

/** As the server tells it, and when this phone first knew of it: no other member is sure to tell two stays in a room apart. */
export type StayRecord = PatientRoomStay & { knownSince?: number };

const initial = {
  stage: 'none' as Stage,
  record: null as StayRecord | null,
  /** In the line; 0 until it is known. */
  myNumber: 0,
  totalPatients: 0,
  isConnected: true,
  /** Once the stay is over: the doctor is the reason. */
  isDoctorAway: false,
  /**
   * What the patient is asked, on whichever screen: to join the call here, or that of the doctor whose room was left
   * as it began, or to leave since nothing more comes of the stay.
   */
  question: null as 'joinEncounter' | 'joinEarlier' | 'ended' | null,
  /** The visit with the doctor whose room was left. */
  earlierCall: null as AppointmentId | null,
  /** On this phone or another. The end of the stay is then no news. */
  hasAskedToLeave: false,
};
export type PatientStay = typeof initial;

interface Move {
  to: Stage;
  /** Laid over what is known, unless it says that it is of a new stay. */
  record?: Partial<StayRecord>;
}
export const moveStay = localAction<Move>('INSTANT_STAY_MOVE');
type Heard = Partial<Omit<PatientStay, 'stage' | 'record'>>;
/** News that leaves the stage as it is. */
export const hearOfStay = localAction<Heard>('INSTANT_STAY_HEAR');
/** Has the server's record read again. */
export const checkStay = localAction('INSTANT_STAY_CHECK');
/** The patient goes to the call; the place in the room is kept. */
export const joinFromRoom = localAction('INSTANT_STAY_JOIN');

function move(stay: PatientStay, { to, record }: Move): Partial<PatientStay> {
  // What is over stays so, and may still get its reason.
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
  // The room's word may have been lost, and after a restart nobody hears it.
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
      // Nothing is left to give up: the answer does not matter.
      return isOver(stage) ? initial : { hasAskedToLeave: true };
    },
    [leaveRoom.types.success]: ({ hasAskedToLeave, stage, record }) => {
      if (!hasAskedToLeave) return {};
      // A call that the doctor has begun may be kept open: then there is a way back to it.
      if (!record || stage !== 'calledIn' || !standingStay(record)) return initial;
      // Once it was conducted, who has left wants no second call.
      return { ...initial, stage: 'held', record: { ...record, knownSince: undefined } };
    },
    [leaveRoom.types.failure]: (_, { error }: { error: unknown }) => ({ hasAskedToLeave: isInDoubt(error) }),
  },
});

interface State {
  PatientStayReducer: PatientStay;
}
export const stayIn = (state: State) => state.PatientStayReducer;

/** The room itself asks the patient to join the call of this visit, or has asked. Unheard, it cannot. */
export function isAskedByRoom(state: State, visit: AppointmentId) {
  const { stage, record, isConnected, question, earlierCall } = stayIn(state);
  if (question === 'joinEarlier' && visit === earlierCall) return true;
  const isAsked = question === 'joinEncounter' || (stage === 'calledIn' && isConnected);
  return isAsked && visit === record?.appointmentId;
}

/** The place or the call that the patient can go back to. */
export function heldStay(state: State) {
  const { stage, record } = stayIn(state);
  return stage === 'none' || stage === 'entering' ? undefined : joinableStay(record);
}

/** What the waiting room is opened with to take up a stay. */
export const rejoinData = (stay: PatientRoomStay): InstantPusherData => ({
  channel_name: stay.channelName,
  problemDes: stay.problemDetails,
  initialStatus: stay.status,
  isNewAppointment: false,
  isPromo: stay.isPayWithPromo,
  promoMeta: stay.promoMeta,
});
