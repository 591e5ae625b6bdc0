import { useAtTime } from '@/foundation/clock';
import type { AppointmentDTO } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { canReturnToCall } from './appointmentRules';

/** Whether the appointment's call can be gone back to after its time, as when the app has ended in between. */
export function useWayBack(appointment: AppointmentDTO) {
  const joined = useAppSelector((state) => state.JoinedCallReducer.appointmentId);
  return useAtTime((now) => canReturnToCall(appointment, now, joined));
}
