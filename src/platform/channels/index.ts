import type { PresenceChannel } from 'pusher-js';
import type { InstantMemberInfo, InstantRoomChannel } from '@/records';
import type { createClient } from './createClient';
import type { ChannelAuthorisation, Channels, Room, RoomNews } from './types';
import { withNumbers } from './withNumbers';

export type { ChannelAuthorisation, Channels, Room, RoomNews } from './types';

type Client = ReturnType<typeof createClient>;
type Member = { info: InstantMemberInfo };

/**
 * A message as it comes over the socket. We read these frames, because the library does not tell a listener for all
 * events who has sent them.
 */
interface Frame {
  event: string;
  channel?: string;
  data?: { message?: unknown };
  user_id?: string;
}

interface Held {
  name: InstantRoomChannel;
  authorise(socketId: string): Promise<ChannelAuthorisation>;
  listener(news: RoomNews): void;
  channel?: PresenceChannel;
}

let loading: Promise<Client> | undefined;
let client: Client | undefined;
let held: Held | undefined;
/** Resolves once the connection of the room that was left is closed. */
let parting: Promise<void> | undefined;

/** Tells a room's listener the news. Once the room has been left, nothing that is still under way reaches it. */
const tell = (room: Held, news: RoomNews) => room === held && room.listener(news);

/**
 * Leaves the room and closes the connection, which serves one room at a time. That also ends an entry that is still
 * being decided, which could otherwise be taken for the entry into the next room.
 */
function leave(room: Held) {
  if (room !== held) return;
  held = undefined;
  room.channel?.unbind_all();
  // We disconnect a moment later: the library sends with a delay, and the last message must still go out.
  parting = new Promise((resolve) =>
    setTimeout(() => {
      client?.disconnect();
      client?.unsubscribe(room.name);
      resolve();
    }),
  );
}

/** Leaves a room that cannot be entered. Otherwise the library would ask again with each new connection. */
function giveUp(room: Held, refusal: unknown) {
  if (room !== held) return;
  leave(room);
  room.listener({ news: 'refused', refusal });
}

/**
 * The library calls this for each new connection. Of a refusal it would pass on only the message, so we
 * handle refusals here.
 */
async function authorise(socketId: string, take: (authorisation: ChannelAuthorisation) => void) {
  const room = held;
  if (!room?.channel) return;
  const isCurrent = () => room === held && socketId === client?.connection.socket_id;
  try {
    const authorisation = await room.authorise(socketId);
    if (isCurrent()) take(authorisation);
  } catch (refusal) {
    if (isCurrent()) giveUp(room, refusal);
  }
}

function open(createdBy: typeof createClient) {
  const created = createdBy(({ socketId }, answer) =>
    authorise(socketId, (authorisation) => answer(null, authorisation)),
  );
  created.connection.bind('state_change', ({ previous, current }: Record<'previous' | 'current', string>) => {
    // While this room has no channel yet, the connection that closes is the previous room's.
    if (!held?.channel) return;
    // An attempt to connect is news only if a connection was open before.
    if (current !== 'connecting' || previous === 'connected')
      tell(held, { news: 'connection', isOpen: current === 'connected' });
  });
  created.connection.bind('message', ({ event, channel, data, user_id }: Frame) => {
    if (!held || channel !== held.name || event.startsWith('pusher')) return;
    const sender = user_id ? (held.channel?.members.get(user_id) as Member | null)?.info : undefined;
    tell(held, {
      news: 'event',
      name: event,
      message: withNumbers(data?.message),
      sender: withNumbers(sender),
    });
  });
  return created;
}

function listen(room: Held, channel: PresenceChannel) {
  room.channel = channel;
  channel.bind('pusher:subscription_succeeded', () => {
    const members: InstantMemberInfo[] = [];
    channel.members.each(({ info }: Member) => members.push(withNumbers(info)));
    tell(room, { news: 'entered', members });
  });
  channel.bind('pusher:subscription_error', (refusal: unknown) => giveUp(room, refusal));
  channel.bind('pusher:member_added', ({ info }: Member) =>
    tell(room, { news: 'memberAdded', member: withNumbers(info) }),
  );
  channel.bind('pusher:member_removed', ({ info }: Member) =>
    tell(room, { news: 'memberRemoved', member: withNumbers(info) }),
  );
}

/** The process has one client, made when the first room is entered. */
const loadClient = () =>
  (loading ??= import('./createClient')
    .then(({ createClient }) => (client = open(createClient)))
    .catch((failure) => {
      loading = undefined;
      throw failure;
    }));

export const channels: Channels = {
  enter(name, authoriseRoom, listener): Room {
    if (held) leave(held);
    const room: Held = { name, authorise: authoriseRoom, listener };
    held = room;
    Promise.all([loadClient(), parting])
      .then(([loaded]) => {
        if (room !== held) return;
        listen(room, loaded.subscribe(name) as PresenceChannel);
        loaded.connect();
      })
      .catch((failure) => giveUp(room, failure));
    return {
      tell: (event, message) =>
        room === held && !!room.channel?.subscribed && room.channel.trigger(event, { message }),
      leave: () => leave(room),
    };
  },
  disconnect() {
    if (held) leave(held);
  },
};
