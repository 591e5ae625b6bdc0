import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { statusMoves, type StatusMove } from '../state/doctorActions';

/** The doctor's change of this appointment that waits for its answer, also when an earlier visit to the page sent it. */
export const useMoveUnderWay = (appointmentId?: AppointmentId) =>
  useAppSelector((state) =>
    (Object.keys(statusMoves) as StatusMove[]).find(
      (move) => statusMoves[move].doubtIn(state, appointmentId)?.status === 'sending',
    ),
  );
