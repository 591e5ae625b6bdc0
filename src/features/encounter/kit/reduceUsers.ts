/*
 * Keeps the list of a call's participants as a pure reducer: each action yields the next split
 * between main view, thumbnails and former users. `reduceUsers` looks the user up in the current
 * state and hands over to a helper for joining, leaving, swapping or muting. Actions that concern
 * no listed user, or that have no case here, leave the participants as they are.
 */
import type { KitAction, RtcProps, RtcUser } from './types';

export interface RtcUidState {
  /** The user in the main view. */
  max: RtcUser[];
  /** The thumbnails. The local user, when among them, is the first. */
  min: RtcUser[];
  /** The users who have left, so that those who were muted are still muted when they come back. */
  gone: RtcUser[];
}

export const initialUsers = ({ enableAudio, enableVideo }: RtcProps): RtcUidState => ({
  max: [{ uid: 'local', audio: enableAudio !== false, video: enableVideo !== false }],
  min: [],
  gone: [],
});

const isLocal = ({ uid }: RtcUser) => uid === 'local';
const without = (users: RtcUser[], { uid }: Pick<RtcUser, 'uid'>) => users.filter((user) => user.uid !== uid);

/**
 * Swaps a thumbnail with the main view. A uid that is not among the thumbnails, such as the one
 * already in the main view, returns the same state.
 */
function bringForward(state: RtcUidState, uid: RtcUser['uid']): RtcUidState {
  const user = state.min.find((small) => small.uid === uid);
  if (!user) return state;
  const rest = without(state.min, user);
  // The local user goes back to the front, anyone else to the end. With max [local] and min [7,
  // 9], bringing 9 forward gives max [9] and min [local, 7].
  const min = state.max.some(isLocal) ? [...state.max, ...rest] : [...rest, ...state.max];
  return { ...state, max: [user], min };
}

function join({ max, min, gone }: RtcUidState, uid: number): RtcUidState {
  const user = gone.find((former) => former.uid === uid) ?? { uid, audio: true, video: true };
  const state = { max, min, gone: without(gone, user) };
  // With no thumbnails yet, the newcomer takes the main view and its former user becomes the first
  // thumbnail. Later ones only join the row.
  return min.length ? { ...state, min: [...min, user] } : { ...state, max: [user], min: max };
}

function goOffline({ max, min, gone }: RtcUidState, user: RtcUser): RtcUidState {
  const state = { max, min: without(min, user), gone: [...gone, user] };
  // `includes` compares by identity, which works because `user` was found in this same state. The
  // last thumbnail moves up: max [9], min [local, 7] becomes max [7], min [local].
  return max.includes(user) ? { ...state, max: min.slice(-1), min: min.slice(0, -1) } : state;
}

function change(state: RtcUidState, uid: RtcUser['uid'], flags: Partial<RtcUser>): RtcUidState {
  const apply = (user: RtcUser) => (user.uid === uid ? { ...user, ...flags } : user);
  return { ...state, max: state.max.map(apply), min: state.min.map(apply) };
}

export function reduceUsers(state: RtcUidState, action: KitAction): RtcUidState {
  const everybody = [...state.max, ...state.min];
  const listed = (uid: number) => everybody.find((user) => user.uid === uid);
  switch (action.type) {
    case 'UserJoined':
      return listed(action.value[0]) ? state : join(state, action.value[0]);
    case 'UserOffline': {
      const user = listed(action.value[0]);
      return user ? goOffline(state, user) : state;
    }
    case 'SwapVideo':
      return bringForward(state, action.value[0].uid);
    case 'ActiveSpeaker':
      return bringForward(state, action.value[0]);
    case 'UserMuteRemoteAudio':
      return change(state, action.value[0].uid, { audio: !action.value[1] });
    case 'UserMuteRemoteVideo':
      return change(state, action.value[0].uid, { video: !action.value[1] });
    case 'LocalMuteAudio':
      return change(state, 'local', { audio: !action.value[0] });
    case 'LocalMuteVideo':
      return change(state, 'local', { video: !action.value[0] });
    case 'LeaveChannel':
      return {
        max: everybody.filter(isLocal),
        min: [],
        gone: [...state.gone, ...everybody.filter((user) => !isLocal(user))],
      };
    default:
      return state;
  }
}
