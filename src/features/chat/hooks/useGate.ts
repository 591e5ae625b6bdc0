import { useEffect, useEffectEvent, useReducer } from 'react';
import { useDispatch } from 'react-redux';
import type { AppointmentId } from '@/records';
import { notYet, useRead } from '@/store/useRead';
import { chatTime } from '../state/chatTime';
import type { Chat } from './useChat';

/** How often we ask: the server does not tell by itself when chat time begins, ends or is extended. */
const ASK_AGAIN_MS = 20_000;

export interface Gate {
  status: 'open' | 'closed' | 'unknown' | 'failed';
  /** Grows each time we ask the server again. Reads that must be repeated with it take this as `againAt`. */
  beats: number;
  reload: () => void;
}

/** Whether the chat takes messages now: always for medical support, else by the chat time of these appointments. */
export function useGate(
  chat: Chat,
  [appointmentId, ...others]: AppointmentId[],
  isMedicalSupport: boolean,
): Gate {
  const dispatch = useDispatch();
  const [beats, beat] = useReducer((count) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(beat, ASK_AGAIN_MS);
    return () => {
      clearInterval(timer);
      // Otherwise a chat could open with this old answer the next time.
      dispatch(chatTime.reset());
    };
  }, [dispatch]);

  const about = appointmentId && !isMedicalSupport ? { appointmentId, others } : notYet;
  const time = useRead(chatTime, (state) => state.chatStatusReducer, about, {
    when: 'focused',
    againAt: beats,
  });

  // If a message arrives in a closed chat, the chat must have been opened: so we ask at once.
  const isClosed = time.data === false;
  const askIfClosed = useEffectEvent(() => void (isClosed && beat()));
  const lastId = chat.history.messages[0]?.messageId;
  useEffect(() => askIfClosed(), [lastId]);

  function status(): Gate['status'] {
    if (!chat.channel.data) return chat.channel.failed ? 'failed' : 'unknown';
    if (isMedicalSupport || time.data) return 'open';
    if (about === notYet || isClosed) return 'closed';
    return time.failed ? 'failed' : 'unknown';
  }
  return {
    status: status(),
    beats,
    reload: chat.channel.data ? time.reload : chat.reload,
  };
}
