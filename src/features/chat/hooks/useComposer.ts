import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { pickFiles } from '@/components/FileList/pickFiles';
import { showToast } from '@/components/Toast';
import { t } from '@/foundation/i18n';
import { sending } from '../state/messaging';
import type { Chat } from './useChat';

/** What is being written. It outlasts the field, which goes while the chat is closed or its sheet is. */
export function useComposer(chat: Pick<Chat, 'send' | 'sendTypingStatus'>) {
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  // Two taps can arrive before the field is drawn empty.
  const unsentText = useRef('');

  function write(written: string) {
    unsentText.current = written;
    setText(written);
  }

  return {
    text,
    type(typed: string) {
      write(typed);
      chat.sendTypingStatus(typed);
    },
    send() {
      const textMessage = unsentText.current.trim();
      if (!textMessage) return;
      write('');
      chat.send({ textMessage });
    },
    async attach(types: string[]) {
      try {
        for (const file of (await pickFiles(types)) ?? []) chat.send({ file });
      } catch (failure) {
        dispatch(sending.failure(failure));
        showToast('error', t('Generic:fileUnreadable'));
      }
    },
  };
}

export type Writing = ReturnType<typeof useComposer>;
