import assert from 'node:assert/strict';
import type { BuildValues } from '@/foundation/config/types';
import type * as Listeners from '@/platform/chat/listeners';
import type { Chat } from '@/platform/chat/types';
import { demoAccounts } from '../../../backend/demoAccounts';
import { seededChannelUrl } from '../../../backend/seeds/seedChats';
import { chatLine } from '../../../backend/testing/chatLine';
import { road } from '../road';

const { patient } = demoAccounts;

// We do not imitate the chat service's own protocol, so this test ends where the SDK opens its socket.
road(
  'a patient opens the chats, and the chat SDK connects without the session token',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: patient });
    // We set the id here and not in the build, or every test of a signed-in user would call the service.
    phone.app.require<{ BuildConfig: BuildValues }>(
      'src/foundation/config/BuildConfig.ts',
    ).BuildConfig.SENDBIRD_APP_ID = 'played';
    await phone.open('Conversations');
    const call = await phone.until('a socket', () =>
      phone
        .callsOf('WebSocketModule.connect')
        .map((args) => JSON.stringify(args))
        .find((args) => args.includes('played')),
    );
    assert.match(call, /\b101\b/);
    assert.ok(!call.includes(phone.sdks.secureStore.stored.get('authenticationToken')!));
  },
  { causes: [/AsyncStorage store is deprecated/] },
);

road('a patient writes in a chat, hears answers and sends a video', async ({ openPhone, backend, os }) => {
  const url = seededChannelUrl(1001);
  const line = await chatLine(backend.url, patient);
  const [channels, messages] = [await line.ask('channels', {}), await line.ask('messages', { url })];
  const channel = channels.find((listed) => listed.url === url)!;
  const own = channel.members[0]!;

  const phone = await openPhone({ as: patient });
  const done = async () => {};
  let lastId = 1e6;
  Object.assign(phone.app.require<{ chat: Chat }>('src/platform/chat/index.ts').chat, {
    connect: done,
    registerPushToken: done,
    askForAllPushes: done,
    updateProfile: async () => own,
    channels: async () => channels,
    channel: async () => channel,
    messages: async () => messages,
    send: async (channelUrl, { key, text, file }) => ({
      messageId: ++lastId,
      channelUrl,
      key,
      text,
      sender: own,
      createdAt: Date.now(),
      file: file ? { url: file.uri, name: file.name, contentType: file.type } : null,
    }),
  } satisfies Partial<Chat>);

  await phone.open('Conversations');
  await phone.button(/Omar/).click();
  await phone.field(phone.t('chat:typeMessage')).fill('From a phone');
  await phone.press('chat:send');
  await phone.text('From a phone').waitFor();

  const { tell } = phone.app.require<typeof Listeners>('src/platform/chat/listeners.ts');
  const writtenAt = Date.now();
  // Two messages arrive, and the second was written before the first.
  for (let times = 1; times <= 2; times++) {
    const message = {
      ...messages[0]!,
      messageId: ++lastId,
      sender: channel.members[1]!,
      text: 'Yes',
      file: null,
    };
    tell({ event: 'message', channelUrl: url, message: { ...message, createdAt: writtenAt - times } });
    await phone.until(
      'it to be read out',
      () => phone.announced().filter((said) => / .*: Yes$/.test(said)).length === times,
    );
  }
  tell({ event: 'connection', isOpen: false });
  const isCutOff = phone.t('Generic:noConnectionTitle');
  await phone.until('the lost connection to be said', () => phone.announced().at(-1) === isCutOff);
  tell({ event: 'connection', isOpen: true });

  phone.sdks.documents.choose({ name: 'walk.mp4', mimeType: 'video/mp4', content: 'frames' });
  await phone.press('chat:attach');
  await phone.press('chat:video');
  if (os === 'android') await phone.button(/walk\.mp4/).click();
  const player = await phone.until('a player', () => phone.sdks.video.players[0]);
  await phone.wait(100);
  player.emit('statusChange', { status: 'readyToPlay' });
  assert.deepEqual(
    [player.source.uri, player.playing],
    ['file:///cache/DocumentPicker/walk.mp4', os === 'android'],
  );
});
