import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { openRoomCall, roomIn } from '@/features/instantRooms/state/doctorRoom';
import type { RouteName } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { isCallOrRejoin } from './isCallOrRejoin';
import { navigationRef } from './navigationRef';
import { openOnTop } from './openOnTop';

/** Opens the call that a doctor's room has started, wherever the doctor is. During another call it waits. */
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
    // From the room it is a step on, and ends at home. Elsewhere it lies over a page in use.
    if (shown?.name === 'DoctorInstantAppointment') navigationRef.navigate('Encounter', call);
    else openOnTop('Encounter', call);
  }, [appointmentId, currentRoute, dispatch]);
}
