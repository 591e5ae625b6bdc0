import { useAtTime } from '@/foundation/clock';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { canReturnToCall } from './appointmentRules';

/** Whether this phone has joined the appointment's call and not hung up, as when the app has ended in between. */
export function useWayBack(appointment: AppointmentDTO) {
  const joined = useAppSelector((state) => state.JoinedCallReducer.appointmentId);
  const isJoined = `${joined}` === `${appointment.appointmentId}`;
  return useAtTime((now) => isJoined && canReturnToCall(appointment, now));
}
