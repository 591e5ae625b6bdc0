import type { InstantMemberInfo, InstantRoomChannel } from '@/records';

/** What the service hands on unread: the back end's word that this socket may enter this channel. */
export interface ChannelAuthorisation {
  auth: string;
  channel_data: string;
}

export type RoomNews =
  /** The subscription stands: for the first time, or again after the connection was lost. With who is there now. */
  | { news: 'entered'; members: InstantMemberInfo[] }
  /** It was refused and has been given up. `refusal` is what `authorise` threw. */
  | { news: 'refused'; refusal: unknown }
  | { news: 'connection'; isOpen: boolean }
  | { news: 'memberAdded' | 'memberRemoved'; member: InstantMemberInfo }
  /** Only what another member's app has sent has a sender; the back end's own events have none. */
  | { news: 'event'; name: string; message: unknown; sender?: InstantMemberInfo };

export interface Room {
  /** Tells the other members. False while the subscription does not stand: the event is lost. */
  tell(event: `client-${string}`, message: unknown): boolean;
  leave(): void;
}

/** The channels service. The process has one client, and it is in one room at a time. */
export interface Channels {
  /** Leaves the room held so far. `authorise` is asked again each time the connection is renewed. */
  enter(
    channel: InstantRoomChannel,
    authorise: (socketId: string) => Promise<ChannelAuthorisation>,
    listener: (news: RoomNews) => void,
  ): Room;
  /** Leaves the room and closes the connection, as at a sign-out. */
  disconnect(): void;
}
