import { randomUUID } from 'node:crypto';
import type { AccountId, PushPayload } from '@/records';
import { fullName } from './people';
import { newId, type Notification, type Person, type State } from './State';

const APP_NAME = { en: 'Vireta', ar: 'فيريتا' };

/** Sends to the open sockets of the account's devices, and says how many there were. */
export function push(state: State, accountId: AccountId, data: PushPayload) {
  const listeners = [...state.pushListeners].filter(
    ({ pushToken }) => state.devices.get(pushToken) === accountId,
  );
  const messageId = randomUUID();
  for (const listener of listeners) listener.send({ messageId, data });
  return listeners.length;
}

/** Keeps the notification for the recipient, and pushes it in the account's language. */
export function notify(
  state: State,
  { from, to: { account } }: { from?: Person; to: Person },
  news: Pick<Notification, 'subType' | 'appointmentId' | 'message'>,
) {
  account.notifications.push({
    ...news,
    id: newId(state),
    senderId: from?.account.id ?? null,
    seen: false,
    createdAt: Date.now(),
  });
  push(state, account.id, {
    title: from ? fullName(from, account.langKey) : APP_NAME[account.langKey],
    message: news.message[account.langKey],
    type: 'appointment',
    refId: String(news.appointmentId),
    subType: news.subType,
  });
}
