import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { openRoomCall, roomIn } from '@/features/instantRooms/state/doctorRoom';
import type { RouteName } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { isCall } from './isCall';
import { navigationRef } from './navigationRef';
import { openOnTop } from './openOnTop';

/** Opens the call that a doctor's room has started, wherever the doctor is. During another call it waits. */
export function useRoomCall(currentRoute?: RouteName) {
  const dispatch = useDispatch();
  const appointmentId = useAppSelector((state) => roomIn(state).callToOpen);
  useEffect(() => {
    if (!appointmentId) return;
    const { params } = navigationRef.getCurrentRoute() ?? {};
    const isThere = (params as { appointmentId?: unknown } | undefined)?.appointmentId === appointmentId;
    if (isCall(currentRoute) && !isThere) return;
    dispatch(openRoomCall(null));
    if (!isCall(currentRoute)) openOnTop('Encounter', { appointmentId, from: 'instantAppointment' });
  }, [appointmentId, currentRoute, dispatch]);
}
