import { useNow } from '@/foundation/clock';
import type { AppointmentId } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { visitsToAsk } from '../rules/visitsToAsk';
import { pairVisits } from '../state/pairVisits';
import type { Chat } from './useChat';
import { useGate, type Gate } from './useGate';

/**
 * Like `useGate`, for a chat that a patient and a doctor share for all their visits. `appointmentId` is the
 * visit that its channel names, `visitId` the one for which the page offers more time while it is closed.
 */
export function usePairGate(
  chat: Chat,
  appointmentId: AppointmentId | undefined,
  isMedicalSupport: boolean,
): Gate & { visitId?: AppointmentId } {
  const about = appointmentId && !isMedicalSupport ? { appointmentId } : notYet;
  const visits = useRead(pairVisits, (state) => state.PairVisitsReducer, about, { when: 'focused' });
  const visitIds = visitsToAsk(visits.data ?? [], useNow());
  // If the visits could not be read, we ask about `appointmentId` alone. If that one has no chat time,
  // another visit may still have some, so the result is a failure and not a closed chat.
  const asked = visits.failed && !visits.data && appointmentId ? [appointmentId] : visitIds;
  const gate = useGate(chat, asked, isMedicalSupport);
  if (about === notYet || visits.data || gate.status === 'open') return { ...gate, visitId: visitIds[0] };
  return { ...gate, status: visits.failed ? 'failed' : 'unknown', reload: visits.reload };
}
