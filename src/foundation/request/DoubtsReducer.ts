import { localAction } from './localAction';
import { requestSlice } from './requestSlice';

/** A write that was sent, and of which we don't know whether it has happened: no clear answer has come. */
export interface Unanswered<Request> {
  request: Request;
  /** In the server's time, like the times in its records. */
  sentAt: number;
}

export interface Doubt<Request = unknown> {
  /**
   * "notDone": we looked on the server, and none of the tries had gone through. "unknown": we could not look, or
   * tries for something else are still open.
   */
  status: 'sending' | 'checking' | 'notDone' | 'unknown';
  tries: Unanswered<Request>[];
}

export type Doubts = Partial<Record<string, Doubt>>;

/** Stores the doubt under its key. Without a doubt, the key is cleared: the matter is settled. */
export const setDoubt = localAction<{ key: string; doubt?: Doubt }>('SET_DOUBT');

/**
 * Doubts are in the store and not in a screen, since leaving the screen and coming back must not end one. A
 * sign-out empties this slice; `keptDoubts` keeps what is about money.
 */
export const DoubtsReducer = requestSlice([], {
  initial: {} as Doubts,
  on: {
    [setDoubt.type]: (_, { payload }: ReturnType<typeof setDoubt>) => ({ [payload.key]: payload.doubt }),
  },
});
