import { randomUUID } from 'node:crypto';
import type { AccountId, LangKey, NotificationMeta, PushPayload } from '@/records';
import { fullName } from './people';
import { newId, type Notification, type Person, type State } from './State';

const APP_NAME = { en: 'Vireta', ar: 'فيريتا' };

/** Pushes to the open sockets of the account's devices, and says how many there were. */
export function push(state: State, accountId: AccountId, data: PushPayload) {
  const listeners = [...state.pushListeners].filter(
    ({ pushToken }) => state.devices.get(pushToken) === accountId,
  );
  const messageId = randomUUID();
  for (const listener of listeners) listener.send({ messageId, data });
  return listeners.length;
}

type Content = Pick<Notification, 'subType' | 'appointmentId' | 'message' | 'system'>;

export const typeOf = ({ system, subType }: Content) =>
  system ? 'system' : subType === 'started' ? 'encounter' : 'appointment';

export const metaOf = ({ system, message }: Content, language: LangKey, customImage = '') =>
  system &&
  JSON.stringify({
    title: system.title[language],
    message: message[language],
    openPage: !!system.pageName,
    pageName: system.pageName ?? '',
    openLink: !!system.pageLink,
    pageLink: system.pageLink ?? '',
    customImage,
  } satisfies NotificationMeta);

type People = { from?: Person; to: Person };

function keep(state: State, { from, to }: People, news: Content) {
  to.account.notifications.push({
    ...news,
    id: newId(state),
    senderId: from?.account.id ?? null,
    // The app cannot mark an announcement as read, so the bell would count an unread one for ever.
    seen: !!news.system,
    createdAt: Date.now(),
  });
}

/** Keeps the notification for the recipient, and pushes it in the account's language. */
export function notify(state: State, { from, to }: People, news: Content) {
  const { account } = to;
  keep(state, { from, to }, news);
  push(state, account.id, {
    title: from ? fullName(from, account.langKey) : APP_NAME[account.langKey],
    message: news.message[account.langKey],
    type: typeOf(news),
    refId: String(news.appointmentId ?? ''),
    subType: news.subType ?? '',
    ...(news.system && { meta: metaOf(news, account.langKey) }),
  });
}

const GIFT: Content = {
  subType: 'promotional_money',
  appointmentId: null,
  system: { title: { en: 'A gift from Vireta', ar: 'هدية من فيريتا' }, pageName: 'Wallet' },
  message: { en: 'The credit of your code has been added to your wallet.', ar: 'أُضيف رصيد رمزك إلى محفظتك.' },
};

/** Lists the credit of a code without a push, whose popup would cover the page on which the code was just used. */
export const noteGift = (state: State, to: Person) => keep(state, { to }, GIFT);
