import { localAction, requestSlice } from '@/foundation/request';

export const holdSession = localAction('HOLD_SESSION');
export const letSessionGo = localAction('LET_SESSION_GO');

/** Counts the running calls. Until they are over, the user stays signed in even if the server refuses his session. */
export const SessionHoldsReducer = requestSlice([], {
  initial: { holds: 0 },
  on: {
    [holdSession.type]: ({ holds }) => ({ holds: holds + 1 }),
    // A sign-out empties the store first. The call that it ends then sends `letSessionGo` all the same.
    [letSessionGo.type]: ({ holds }) => ({ holds: Math.max(0, holds - 1) }),
  },
});
