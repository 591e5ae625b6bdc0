import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { openRoomCall, roomIn } from '@/features/instantRooms/state/doctorRoom';
import type { RouteName } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { isCallOrRejoin } from './isCallOrRejoin';
import { navigationRef } from './navigationRef';
import { openOnTop } from './openOnTop';

/** Opens the call that a doctor's room has started, on whichever page he is. During another call it waits. */
export function useRoomCall(currentRoute?: RouteName) {
  const dispatch = useDispatch();
  const appointmentId = useAppSelector((state) => roomIn(state).callToOpen);
  useEffect(() => {
    if (!appointmentId) return;
    const shown = navigationRef.getCurrentRoute();
    const isInCall = isCallOrRejoin(shown?.name as RouteName);
    const isThere =
      isInCall && (shown?.params as { appointmentId?: unknown }).appointmentId === appointmentId;
    if (isInCall && !isThere) return;
    dispatch(openRoomCall(null));
    if (isThere) return;
    const call = { appointmentId, from: 'instantAppointment' } as const;
    // From the room's own page the call is the next step, and leads home when it ends. Any other page is in use, so
    // the call opens on top of it.
    if (shown?.name === 'DoctorInstantAppointment') navigationRef.navigate('Encounter', call);
    else openOnTop('Encounter', call);
  }, [appointmentId, currentRoute, dispatch]);
}
