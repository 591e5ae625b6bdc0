import { localAction, requestSlice } from '@/foundation/request';
import type { AppointmentId } from '@/records';

/** The call that this phone has joined. Without an `appointmentId` it has been hung up. */
interface JoinedCall {
  appointmentId?: AppointmentId;
  /** The other person has been in the call too. */
  hasMet?: boolean;
}
export const noteJoinedCall = localAction<JoinedCall>('NOTE_JOINED_CALL');

export const JoinedCallReducer = requestSlice([], {
  initial: {} as JoinedCall,
  on: {
    [noteJoinedCall.type]: (_, { payload }: ReturnType<typeof noteJoinedCall>) => ({
      appointmentId: payload.appointmentId,
      hasMet: payload.hasMet,
    }),
  },
});
