import { localAction, requestSlice } from '@/foundation/request';
import type { AppointmentId } from '@/records';

/** Of the call that this phone has joined; without one it has been hung up. */
export const noteJoinedCall = localAction<{ appointmentId?: AppointmentId }>('NOTE_JOINED_CALL');

export const JoinedCallReducer = requestSlice([], {
  initial: {} as { appointmentId?: AppointmentId },
  on: {
    [noteJoinedCall.type]: (_, { payload }: ReturnType<typeof noteJoinedCall>) => ({
      appointmentId: payload.appointmentId,
    }),
  },
});
