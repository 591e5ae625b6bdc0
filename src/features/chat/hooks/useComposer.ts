import { useStore } from 'react-redux';
import { pickFiles } from '@/components/FileList/pickFiles';
import { useDraft } from '@/foundation/forms/useDraft';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import type { RootState } from '@/store/rootReducer';
import { sending } from '../state/messaging';
import type { Chat } from './useChat';

/** The message being written in one conversation. The chat's page and the chat over a call share it. */
export function useComposer(chat: Pick<Chat, 'url' | 'send' | 'sendTypingStatus'>) {
  const store = useStore<RootState>();
  const { dispatch } = store;
  const key = `message in ${chat.url}`;
  const [text = '', write] = useDraft<string>(key);

  return {
    text,
    type(typed: string) {
      write(typed);
      chat.sendTypingStatus(typed);
    },
    discard: () => write(undefined),
    send() {
      // We take the text from the store itself, since a second tap can come before the field is drawn empty.
      const textMessage = (store.getState().DraftsReducer[key] as string | undefined)?.trim();
      if (!textMessage) return;
      write(undefined);
      chat.send({ textMessage });
    },
    async attach(types: string[]) {
      try {
        for (const file of (await pickFiles(types, false)) ?? []) chat.send({ file });
      } catch (failure) {
        dispatch(sending.failure(failure));
        showToast('error', t('Generic:fileUnreadable'));
      }
    },
  };
}

export type Writing = ReturnType<typeof useComposer>;
