import { useLayoutEffect, useReducer, useState } from 'react';
import { useDispatch } from 'react-redux';
import { failureText, refusalText } from '@/foundation/api';
import type { AppointmentId, ChannelInfo } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { channelInfo } from '../state/channelInfo';

/** Why there is no call. */
export interface Problem {
  text: string;
  /** Set when nothing is broken: the server refuses this call, or the user has joined it on another device. */
  why?: 'refused' | 'joinedElsewhere';
}

/**
 * Reads the channel and the token of the call. The answer for an earlier call is dropped first, so that its token
 * is not used. A call keeps what it started with: no later answer may break it off, or start it again after its end.
 */
export function useChannelInfo(appointmentId: AppointmentId) {
  const dispatch = useDispatch();
  const [isCleared, noteCleared] = useReducer(() => true, false);
  const [held, setHeld] = useState<ChannelInfo>();
  const read = useRead(
    channelInfo,
    (state) => state.GetChannelInfoReducer,
    isCleared ? { appointmentId } : notYet,
  );
  if (!held && read.data) setHeld(read.data);

  useLayoutEffect(() => {
    dispatch(channelInfo.reset());
    noteCleared();
  }, [dispatch]);

  /** Drops the channel and the token, which are then read anew. */
  function renew() {
    dispatch(channelInfo.reset());
    setHeld(undefined);
  }

  const problem: Problem | undefined =
    !held && read.failed
      ? { text: failureText(read.failure), why: refusalText(read.failure) ? 'refused' : undefined }
      : undefined;
  return { channelInfo: held, problem, renew };
}
