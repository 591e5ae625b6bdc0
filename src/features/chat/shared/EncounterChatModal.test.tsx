import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { logoutUser } from '@/features/accounts/state/sessionActions';
import { t } from '@/foundation/i18n';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { chat } from '@/platform/chat';
import { tell } from '@/platform/chat/listeners';
import type { ChatMessage } from '@/records';
import { createStore } from '@/store/createStore';
import { fakeServer, json } from '@/testing/fakeServer';
import { chatSignIn } from '../state/chatSignIn';
import { EncounterChatModal } from './EncounterChatModal';

jest.mock('@/platform/chat', () => jest.requireActual('@/testing/playedChat'));
jest.useFakeTimers();

const service = jest.mocked(chat);
const [amal, omar] = ['Amal', 'Omar'].map((nickname) => ({ userId: nickname, nickname, imageUrl: null }));
const inView = { isFocused: () => true, addListener: () => () => {} } as never;
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

function arrive(messageId: number, channelUrl: string) {
  const message: ChatMessage = {
    messageId,
    channelUrl,
    sender: amal!,
    createdAt: messageId,
    text: `No. ${messageId}`,
    file: null,
  };
  act(() => tell({ event: 'message', channelUrl, message }));
  return settle();
}

test("a call's hidden chat counts new messages, reads them out and leaves them unread until it is shown", async () => {
  await sessionToken.set('token');
  fakeServer((url) =>
    json(
      url.includes('enableStatus')
        ? url.endsWith('/7')
        : { appointmentId: 7, appointmentGeneralMeta: { chatChannelUrl: 'a' } },
    ),
  );
  service.updateProfile.mockResolvedValue(omar!);
  service.messages.mockResolvedValue([]);
  service.channel.mockResolvedValue({
    url: 'a',
    name: 'Amal - Omar',
    members: [amal!, omar!],
    metadata: { appointmentId: '8' },
    lastMessage: null,
    unreadCount: 0,
    readUntil: {},
  });
  const store = createStore();
  store.dispatch(chatSignIn.request({ sendbirdUserId: 'Omar', sendbirdNickname: 'Omar' }));
  const setCount = jest.fn();
  const sheet = (visible: boolean) => (
    <Provider store={store}>
      <NavigationContext value={inView}>
        <EncounterChatModal
          appointmentId={7}
          visible={visible}
          onHide={() => {}}
          setUnreadMessageCount={setCount}
        />
      </NavigationContext>
    </Provider>
  );
  render(sheet(false));
  await settle();
  await arrive(1, 'a');
  await arrive(2, 'b');
  await arrive(3, 'a');
  expect([setCount.mock.lastCall, service.markRead.mock.calls]).toEqual([[2], []]);

  screen.rerender(sheet(true));
  await settle();
  await arrive(4, 'a');
  // Message 0 was written before all others, and arrives last.
  await arrive(0, 'a');
  expect([setCount.mock.lastCall, service.markRead.mock.calls]).toEqual([[0], [['a'], ['a']]]);
  expect(screen.getAllByText(/^No\./).map(({ props }) => props.children)).toEqual([
    'No. 4',
    'No. 3',
    'No. 1',
    'No. 0',
  ]);
  expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat()).toEqual(
    [1, 3, 4, 0].map((id) => `Amal: No. ${id}`),
  );

  fireEvent.changeText(screen.getByLabelText(t('chat:addTextToMessage')), 'Half a thought');
  for (const visible of [false, true]) {
    screen.rerender(sheet(visible));
    await settle();
  }
  expect(screen.getByDisplayValue('Half a thought')).toBeTruthy();
  screen.unmount();
  store.dispatch(logoutUser());
});
