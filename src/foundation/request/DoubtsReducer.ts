import { localAction } from './localAction';
import { requestSlice } from './requestSlice';

/** A write that was sent, and of which the server never said what became of it. */
export interface Unanswered<Request> {
  request: Request;
  /** By the server's time, as a record's own. */
  sentAt: number;
}

export interface Doubt<Request = unknown> {
  /** "notDone": the server was read and showed none of the tries. "unknown": it could not be read. */
  status: 'sending' | 'checking' | 'notDone' | 'unknown';
  tries: Unanswered<Request>[];
}

export type Doubts = Partial<Record<string, Doubt>>;

/** Without a doubt, the one under the key is settled. */
export const setDoubt = localAction<{ key: string; doubt?: Doubt }>('SET_DOUBT');

/** In the store and not in a screen: leaving and coming back must not end a doubt. The sign-out does. */
export const DoubtsReducer = requestSlice([], {
  initial: {} as Doubts,
  on: {
    [setDoubt.type]: (_, { payload }: ReturnType<typeof setDoubt>) => ({ [payload.key]: payload.doubt }),
  },
});
