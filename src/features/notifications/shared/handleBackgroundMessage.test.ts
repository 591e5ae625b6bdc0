import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { notifications } from '@/platform/notifications';
import { handleBackgroundMessage } from './handleBackgroundMessage';

jest.mock('@/platform/notifications', () => ({ notifications: { show: jest.fn() } }));

const sendbird = JSON.stringify({ channel: { channel_url: 'c1', name: 'A - B' }, unread_message_count: 2 });
const plain = { form: 'generic', title: 'Title', body: 'Text', picture: undefined };
const push = (data: object) => handleBackgroundMessage({ title: 'Title', message: 'Text', ...data }, 'm1');
const chat = { form: 'chat', id: 'm1', body: 'Text', data: { channelUrl: 'c1', channelName: 'A - B' } };

test.each([
  ['en', { sendbird }, { ...chat, title: 'You have a new message', subtitle: '2 unread' }],
  ['ar', { sendbird }, { ...chat, title: 'لديك رسالة جديدة' }],
  ['en', { sendbird: 'no JSON' }, plain],
  ['en', { sendbird: '{"channel":null}' }, plain],
  ['en', { meta: 'no JSON' }, plain],
  ['en', { meta: '{"title":7,"customImage":{}}' }, plain],
  ['en', { customImage: 'file:///etc/hosts' }, plain],
  ['en', { meta: '{"customImage":"https://a.example/b"}' }, { ...plain, picture: 'https://a.example/b' }],
])(
  'in %s, a push message with %j shows the right notification, and none once nobody is signed in',
  async (language, data, shown) => {
    const show = jest.mocked(notifications.show).mockClear();
    await deviceStorage.set('lang', language);
    await deviceStorage.set('accountInfo', '{}');
    await push(data);
    expect(show.mock.calls).toMatchObject([[shown]]);

    await deviceStorage.remove('accountInfo');
    await push(data);
    expect(show).toHaveBeenCalledTimes(1);
  },
);
