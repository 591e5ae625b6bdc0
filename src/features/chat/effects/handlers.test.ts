import { logoutUser, logoutUserSuccess } from '@/features/accounts/state/sessionActions';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { chat } from '@/platform/chat';
import { tell } from '@/platform/chat/listeners';
import { push } from '@/platform/push';
import type { ChatChannel, ChatMessage } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { newEncounterMessage } from '../fixedNames/operations';
import { chatSignIn } from '../state/chatSignIn';
import { chatExtension, chatTime, extendOnce } from '../state/chatTime';
import { encounterMessages } from '../state/encounterMessages';
import { addNewGroupChannelToList, channelList } from '../state/groupChannels';
import { chatHandler, messagePage, sending } from '../state/messaging';

jest.mock('@/platform/chat', () => jest.requireActual('@/testing/playedChat'));
jest.useFakeTimers();

const service = jest.mocked(chat);
const me = { userId: '101', nickname: 'Amal', imageUrl: null };
const identity = { sendbirdUserId: '101', sendbirdNickname: 'Amal' };
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const message = (messageId: number, more?: Partial<ChatMessage>): ChatMessage => ({
  messageId,
  channelUrl: 'a',
  sender: { ...me, userId: '201' },
  createdAt: messageId,
  text: 'Hello',
  file: null,
  ...more,
});
const pageFrom = (newest: number) => Array.from({ length: 30 }, (_, n) => message(newest - n));
const arrives = (arrived: ChatMessage) =>
  tell({ event: 'message', channelUrl: arrived.channelUrl, message: arrived });

let store: ReturnType<typeof createStore>;
const chats = () => store.getState().openChatsReducer;
const ids = () => chats().chats.a?.messages.map(({ messageId }) => messageId);
async function send(action: Parameters<typeof store.dispatch>[0]) {
  store.dispatch(action);
  await wait();
}
async function loadPage(page: ChatMessage[], before?: number) {
  service.messages.mockResolvedValueOnce(page);
  await send(messagePage.request({ query: { channelUrl: 'a', before } }));
}
const write = (key: string) => send(sending.request({ channel: { url: 'a' }, key, textMessage: key }));

beforeEach(async () => {
  for (const played of Object.values(service))
    if (jest.isMockFunction(played)) played.mockReset().mockResolvedValue(undefined as never);
  service.updateProfile.mockResolvedValue(me);
  fakeServer(() => json({}));
  await sessionToken.set('token');
  store = createStore();
  await send(chatSignIn.request(identity));
  await send(chatHandler.request({ channelUrl: 'a' }));
});
afterEach(() => send(logoutUserSuccess()));

test('a chat holds the messages of its own channel, each once and without a gap', async () => {
  arrives(message(100));
  arrives(message(101, { channelUrl: 'b' }));
  await loadPage(pageFrom(100));
  await loadPage([message(70)], 71);
  await loadPage(pageFrom(105));
  expect([ids()?.length, ids()?.[0], chats().chats.a?.hasEarlier]).toEqual([36, 105, false]);

  await loadPage(pageFrom(200));
  await loadPage([message(69)], 70);
  expect([ids()?.length, ids()?.at(-1), chats().chats.a?.hasEarlier]).toEqual([30, 171, true]);
});

test('a message counts as unsent until it is known to have arrived, even if only the answer was lost', async () => {
  service.send.mockRejectedValue(new Error('closed'));
  await write('lost');
  await write('refused');
  expect(chats().unsent.map(({ hasFailed }) => hasFailed)).toEqual([true, true]);
  await loadPage([message(1, { key: 'lost', sender: me })]);
  expect(chats().unsent).toMatchObject([{ textMessage: 'refused' }]);

  tell({ event: 'connection', isOpen: false });
  service.send.mockResolvedValue(message(2, { key: 'refused', sender: me }));
  await write('refused');
  expect(chats().unsent).toMatchObject([{ hasFailed: false }]);
  tell({ event: 'connection', isOpen: true });
  await wait();
  expect([chats().unsent, ids()]).toEqual([[], [2, 1]]);
});

test('a returning connection is counted, even if a repeated sign-in ended while it was down', async () => {
  store.dispatch(chatSignIn.request(identity));
  tell({ event: 'connection', isOpen: false });
  await wait();
  tell({ event: 'connection', isOpen: true });
  await wait();
  expect(store.getState().sendbirdAuthReducer.timesRestored).toBe(1);
});

test('signing out disconnects even if removing the push token hangs, and drops unsent messages', async () => {
  tell({ event: 'connection', isOpen: false });
  await write('waiting');
  service.unregisterPushToken.mockReturnValueOnce(new Promise(() => {}));
  await send(logoutUser());
  await send(chatSignIn.request({ ...identity, sendbirdUserId: '102' }));
  expect(service.connect).toHaveBeenCalledTimes(1);

  const warning = jest.spyOn(console, 'warn').mockImplementation();
  service.registerPushToken.mockRejectedValue(new Error('No token'));
  await wait(10_000);
  tell({ event: 'connection', isOpen: true });
  await wait();
  warning.mockRestore();
  expect(service.disconnect.mock.invocationCallOrder[0]).toBeLessThan(
    service.connect.mock.invocationCallOrder[1]!,
  );
  expect(store.getState().sendbirdAuthReducer).toMatchObject({ sendbirdUser: me, sendbirdLoginError: null });
  expect([chats().unsent, service.send.mock.calls]).toEqual([[], []]);
});

test("the chat gets the push token once the last session's is replaced, and each new one until the sign-out", async () => {
  const timesTold = () => service.registerPushToken.mock.calls.length;
  const before = timesTold();
  let end = () => {};
  jest.mocked(push.renewToken).mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  await deviceStorage.set('pushesToEnd', 'true');
  await send(chatSignIn.request(identity));
  expect(timesTold()).toBe(before);
  end();
  await wait();
  expect(timesTold()).toBe(before + 1);

  const renew = async () => {
    jest.mocked(push.onTokenRefresh).mock.lastCall![0]('renewed');
    await wait();
  };
  await renew();
  expect(timesTold()).toBe(before + 2);
  await send(logoutUser());
  await renew();
  expect(timesTold()).toBe(before + 2);
});

test("a message moves its channel to the front, and counts as unread unless it is the user's own", async () => {
  const channel = (url: string) => ({ url, unreadCount: 0, lastMessage: null }) as ChatChannel;
  service.channels.mockResolvedValue(['c', 'b', 'a'].map(channel));
  await send(channelList.request({ groupChannelCollection: {} }));
  for (const arrived of [message(1), message(1), message(2, { sender: me }), message(3, { channelUrl: 'x' })])
    arrives(arrived);
  await send(addNewGroupChannelToList({ channels: ['d', 'b'].map(channel) }));
  const { groupChannelsList } = store.getState().groupChannelReducer;
  expect(groupChannelsList?.map(({ url, unreadCount }) => url + unreadCount)).toEqual([
    'd0',
    'a1',
    'c0',
    'b0',
  ]);
});

test.each([
  [json(true), true],
  [json({ daysLeft: 2 }), true],
  [json(false), false],
  [json(null), false],
  [json({}), null],
  [json({ status: 500 }, 500), null],
  [new Response('Service unavailable'), null],
])(
  'a chat opens when the server says yes in whatever words, and not when its answer is faulty (%#)',
  async (answer, chatStatus) => {
    fakeServer(() => answer);
    await send(chatTime.request({ appointmentId: 7 }));
    expect(store.getState().chatStatusReducer.chatStatus).toBe(chatStatus);
  },
);

test('a visit without chat time does not close the chat that another visit keeps open', async () => {
  const answers = [json({ error: 'no_chat' }, 404), json(true)];
  fakeServer((url) => answers[Number(url.at(-1))]!);
  await send(chatTime.request({ appointmentId: 0, others: [1] }));
  expect(store.getState().chatStatusReducer.chatStatus).toBe(true);
});

test('an extension is not paid again when its answer was lost, nor when another phone has paid it', async () => {
  let isOnline = true;
  let status = 0;
  const requests = fakeServer((url, { method }) => {
    if (method === 'PUT') {
      isOnline = false;
      status = 1;
    }
    if (!isOnline) throw new TypeError('Network request failed');
    if (url.includes('enableStatus')) return json(false);
    return json({ appointmentId: 7, appointmentGeneralMeta: { currentChatExtensionRequestStatus: status } });
  });
  const pay = () => send(chatExtension.request({ appointmentId: 7, appointmentPayingMethod: 0 }));
  await pay();
  expect(extendOnce.doubtIn(store.getState(), 7)?.status).toBe('unknown');
  isOnline = true;
  await pay();
  expect(extendOnce.doubtIn(store.getState(), 7)).toBeUndefined();
  await pay();
  expect(requests.filter(({ method }) => method === 'PUT').map(({ url }) => url)).toEqual([
    'https://api.test/api/appointment/chat/extension/7?appointmentPayingMethod=0',
  ]);
});

test("an encounter's own chat is found by its appointment, and read again after a new message", async () => {
  const requests = fakeServer((url) => json(url.includes('session') ? { chatId: 5 } : [{ messageId: 1 }]));
  await send(encounterMessages.request({ appointmentId: 7, chatId: 0 }));
  const added = { message: 'Hello', date: '10-05-2030 09:10:00', chatId: 5 };
  await send(newEncounterMessage.request({ appointmentId: 7, message: added, fetchMessagesAgain: true }));
  expect(requests.map(({ url }) => url.split('/api/')[1])).toEqual([
    'encounter/session/7',
    'chat_message/view/chat/5',
    'chat_message/addAndNotify',
    'chat_message/view/chat/5',
  ]);
});
