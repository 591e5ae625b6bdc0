import { useAtTime } from '@/foundation/clock';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { canReturnToCall } from './appointmentRules';

/** Whether the user can go back into a call after its time, as when the app was closed during it. */
export function useWayBack(appointment: AppointmentDTO) {
  const joined = useAppSelector((state) => state.JoinedCallReducer.appointmentId);
  return useAtTime((now) => canReturnToCall(appointment, now, joined));
}
