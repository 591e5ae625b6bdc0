/** The video calls under way, as the video service would keep them. */
import type { AccountId, CallServerFrame } from '@/records';
import type { Appointment, Person, State } from './State';
import { DAY } from './time';
import { Tokens } from './Tokens';

interface CallPass {
  channelName: string;
  accountId: AccountId;
}

export interface Participant {
  uid: number;
  media?: { audio: boolean; video: boolean };
  send(frame: CallServerFrame): void;
  /** Ends the connection and tells why, so that the app does not connect again by itself. */
  turnAway(reason: string): void;
}

export const newCalls = () => ({
  passes: new Tokens<CallPass>(),
  rooms: new Map<string, Map<AccountId, Participant>>(),
});

/** Gives a token with which one account can enter the call of one appointment. */
export function issueCallToken(state: State, appointment: Appointment, { account }: Person) {
  const channelName = `appointment-${appointment.id}`;
  return { channelName, token: state.calls.passes.issue({ channelName, accountId: account.id }, DAY) };
}

/** The account that may enter the channel with this token. */
export function accountInCall(state: State, channelName: string, token: string) {
  const pass = state.calls.passes.subjectOf(token);
  return pass?.channelName === channelName ? pass.accountId : undefined;
}
