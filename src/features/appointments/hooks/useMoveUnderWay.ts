import type { AppointmentId } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { statusMoves, type StatusMove } from '../state/doctorActions';

/** The doctor's unanswered change of this appointment, even one that was sent before the page was left. */
export const useMoveUnderWay = (appointmentId?: AppointmentId) =>
  useAppSelector((state) =>
    (Object.keys(statusMoves) as StatusMove[]).find(
      (move) => statusMoves[move].doubtIn(state, appointmentId)?.status === 'sending',
    ),
  );
