import assert from 'node:assert/strict';
import type { ChatPush, GenericPush } from '@/records';
import { demoAccounts } from '../../../backend/demoAccounts';
import type { PlayedPhone } from '../PlayedPhone';
import { road } from '../road';
import { fromApple } from '../sdks/notifications';

const { patient } = demoAccounts;
const TAP = 'expo.modules.notifications.actions.DEFAULT';

const about = (appointmentId: number): GenericPush => ({
  title: 'Dr. Omar',
  message: 'See you soon.',
  type: 'appointment',
  subType: 'accepted',
  refId: String(appointmentId),
});

const showsAppointment = (phone: PlayedPhone, appointmentId: number) =>
  phone.until(`appointment ${appointmentId}`, () => {
    const { name, params } = phone.navigation.getCurrentRoute() ?? {};
    return (
      name === 'AppointmentDetails' && (params as { appointmentId?: number }).appointmentId === appointmentId
    );
  });

const showsChat = (phone: PlayedPhone, channelUrl: string) =>
  phone.until(
    channelUrl,
    () => (phone.navigation.getCurrentRoute()?.params as { channelUrl?: string })?.channelUrl === channelUrl,
  );

road('a patient in the app sees the popup of a push, unless support sent it', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  phone.sdks.firebaseMessaging.arriveInFront(about(1004));
  phone.sdks.firebaseMessaging.arriveInFront(Object.assign(about(1001), { source: 'freshchat_user' }));
  await phone.press('notificationsScr:open');
  await showsAppointment(phone, 1004);
  assert.equal(phone.callsOf('RNFreshchatSdk.handlePushNotification').length, 1);
});

road(
  'a patient outside the app gets a push as a notification, whose button leads to its page',
  async ({ openPhone, os }) => {
    const phone = await openPhone({ as: patient });
    const { firebaseMessaging, notifications } = phone.sdks;
    const customImage = 'https://files.test/omar.png';
    firebaseMessaging.arriveInBackground(Object.assign(about(1004), { customImage }));
    const shown = await phone.until('a notification', () => notifications.tray[0]);
    const { title, body, attachments } = shown.content;
    assert.deepEqual([title, body], ['Dr. Omar', 'See you soon.']);
    assert.equal(attachments?.[0]?.url, os === 'ios' ? 'file:///cache/omar.png' : undefined);

    notifications.press(shown, 'open');
    await showsAppointment(phone, 1004);
    await phone.until('an empty tray', () => !notifications.tray.length);
  },
);

road(
  'an iPhone hands pushes from support to its SDK, and opens the chat of a tapped push',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    const { notifications } = phone.sdks;
    const handedOver = () => phone.callsOf('RNFreshchatSdk.handlePushNotification').map(([push]) => push);
    const wasInFront = async (count: number) => {
      await phone.until(`push ${count}`, () => handedOver().length === count);
      return (handedOver().at(-1) as { isActive?: boolean }).isActive ?? true;
    };
    const ofSupport = fromApple({ source: 'freshchat_user' });
    notifications.arriveInFront(ofSupport);
    assert.equal(await wasInFront(1), true);
    notifications.press(ofSupport, TAP);
    assert.equal(await wasInFront(2), false);

    notifications.press(fromApple({ sendbird: { channel: { channel_url: 'channel-1001' } } }), TAP);
    await showsChat(phone, 'channel-1001');
  },
  { only: 'ios' },
);

road('a patient who starts the app by a push is led to its page', async ({ openPhone }) => {
  const phone = await openPhone({
    as: patient,
    before: ({ sdks }) => sdks.firebaseMessaging.tap(about(1004)),
  });
  await showsAppointment(phone, 1004);
});

road('a push that a patient has opened does not open again after a restart', async ({ openPhone }) => {
  const phone = await openPhone({ as: patient });
  const home = phone.route();
  phone.sdks.firebaseMessaging.tap(about(1004));
  await showsAppointment(phone, 1004);

  phone.app.start();
  await phone.tab('Screen:home').waitFor();
  await phone.wait(2000);
  assert.equal(phone.route(), home);
});

road(
  'a patient gets a notification of a chat message, in the app or not, which opens the chat',
  async ({ openPhone }) => {
    const inChannel = (channel_url: string): ChatPush => ({
      message: 'Hello',
      sendbird: JSON.stringify({ channel: { channel_url, name: 'Amal - Omar' }, unread_message_count: 1 }),
    });
    const phone = await openPhone({ as: patient });
    const { firebaseMessaging, notifications } = phone.sdks;
    for (const [arrive, channelUrl] of [
      [firebaseMessaging.arriveInFront, 'channel-1001'],
      [firebaseMessaging.arriveInBackground, 'channel-1007'],
    ] as const) {
      arrive(inChannel(channelUrl));
      const shown = await phone.until('a notification', () => notifications.tray[0]);
      notifications.press(shown, TAP);
      await showsChat(phone, channelUrl);
      await phone.until('an empty tray', () => !notifications.tray.length);
    }
  },
);
