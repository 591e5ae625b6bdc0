import { useEffect, useRef } from 'react';
import { encounterMessages } from '@/features/chat/state/encounterMessages';
import { messageOf } from '@/foundation/api/failure';
import type { AppointmentId } from '@/records';
import { useWrite } from '@/store/useWrite';
import type { EncounterData } from '../state/encounterData';

/** Reads the messages of the encounter's own chat into the store, once for each opening of the call. */
export function useEncounterChat(appointmentId: AppointmentId, data: EncounterData | null) {
  const isAsked = useRef(false);
  const { send } = useWrite(encounterMessages, {
    silent: true,
    onError: (failure) => console.warn('Chat message fetching error:', messageOf(failure)),
  });
  useEffect(() => {
    if (!data || isAsked.current) return;
    isAsked.current = true;
    send({ appointmentId, chatId: data.encounterDetails?.chatid });
  }, [appointmentId, data, send]);
}
