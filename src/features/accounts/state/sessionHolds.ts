import { localAction, requestSlice } from '@/foundation/request';

export const holdSession = localAction('HOLD_SESSION');
export const letSessionGo = localAction('LET_SESSION_GO');

/** How many calls are running: until they are over, nobody is signed out whom the server refuses. */
export const SessionHoldsReducer = requestSlice([], {
  initial: { holds: 0 },
  on: {
    [holdSession.type]: ({ holds }) => ({ holds: holds + 1 }),
    // A sign-out by hand has let go of all.
    [letSessionGo.type]: ({ holds }) => ({ holds: Math.max(0, holds - 1) }),
  },
});
