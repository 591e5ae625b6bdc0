import type { InstantMemberInfo, InstantRoomChannel } from '@/records';

/** The back end's permission for this socket to enter this channel. We pass it on to the service as it is. */
export interface ChannelAuthorisation {
  auth: string;
  channel_data: string;
}

export type RoomNews =
  /** This phone is in the room, for the first time or again after a lost connection. `members` are there now. */
  | { news: 'entered'; members: InstantMemberInfo[] }
  /** This phone was not let in, and won't try again. `refusal` is what `authorise` or the library threw. */
  | { news: 'refused'; refusal: unknown }
  | { news: 'connection'; isOpen: boolean }
  | { news: 'memberAdded' | 'memberRemoved'; member: InstantMemberInfo }
  /** `sender` is the member whose app has sent the event. The back end's own events have none. */
  | { news: 'event'; name: string; message: unknown; sender?: InstantMemberInfo };

export interface Room {
  /** Tells the other members. Returns false while this phone is not in the room: then the event is lost. */
  tell(event: `client-${string}`, message: unknown): boolean;
  leave(): void;
}

/** The channels service. The process has one client, and it is in one room at a time. */
export interface Channels {
  /** Leaves any other room first. `authorise` is called again each time the connection is renewed. */
  enter(
    channel: InstantRoomChannel,
    authorise: (socketId: string) => Promise<ChannelAuthorisation>,
    listener: (news: RoomNews) => void,
  ): Room;
  /** Leaves the room and closes the connection, as at a sign-out. */
  disconnect(): void;
}
