import { localAction, requestSlice } from '@/foundation/request';

interface ProfileWrite {
  type: string;
  payload: unknown;
}

export const profileWriteQueued = localAction<ProfileWrite>('PROFILE_WRITE_QUEUED');
/** The running write has changed the record on the server. */
export const profileWritten = localAction('PROFILE_WRITTEN');
export const profileWriteEnded = localAction<ProfileWrite>('PROFILE_WRITE_ENDED');

type Carrying = { payload: ProfileWrite };

/** The writes to one's own profile that have not ended. The first is running, the others wait. */
export const ProfileWritesReducer = requestSlice([], {
  initial: { queue: [] as ProfileWrite[] },
  on: {
    [profileWriteQueued.type]: ({ queue }, { payload }: Carrying) => ({ queue: [...queue, payload] }),
    [profileWriteEnded.type]: ({ queue }, { payload }: Carrying) => ({
      queue: queue.filter((write) => write !== payload),
    }),
  },
});
