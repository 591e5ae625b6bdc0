import { useLayoutEffect, useReducer } from 'react';
import { useDispatch } from 'react-redux';
import type { AppointmentId } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { channelInfo, resetGetChannelInfo } from '../state/channelInfo';

/** What opens the call. Nothing of an earlier one is left when it is asked for, so its old token opens none. */
export function useChannelInfo(appointmentId: AppointmentId) {
  const dispatch = useDispatch();
  const [isCleared, noteCleared] = useReducer(() => true, false);
  useLayoutEffect(() => {
    dispatch(resetGetChannelInfo());
    noteCleared();
  }, [dispatch]);
  return useRead(channelInfo, (state) => state.GetChannelInfoReducer, isCleared ? { appointmentId } : notYet);
}
