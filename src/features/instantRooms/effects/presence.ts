import type { Channel, SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import type { InstantPusherData } from '@/foundation/routes';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, Room, RoomNews } from '@/platform/channels/types';
import type { PatientId, PatientRoomStay } from '@/records';
import { changedByStay } from '../state/changedByStay';

/** Comes with each new connection: the channels service admits the phone only with the back end's authorisation. */
export interface AuthorisationNeeded {
  news: 'authorisationNeeded';
  socketId: string;
  admit(authorisation: ChannelAuthorisation): void;
  refuse(failure: unknown): void;
}
export type Told = RoomNews | AuthorisationNeeded;

/** The patient's presence in a room, from the entry to the end of the stay: all that the store need not know. */
export interface Presence {
  entry: InstantPusherData;
  /** The place in another room. */
  earlier?: PatientRoomStay;
  patientId: PatientId;
  told: Channel<Told>;
  room: Room;
  /**
   * The back end has admitted the patient. The place is certain from then on, even if the connection fails, and
   * nothing may be booked again.
   */
  isAdmitted: boolean;
}

export function enterChannel({ entry, told }: Pick<Presence, 'entry' | 'told'>) {
  const authorise = (socketId: string) =>
    new Promise<ChannelAuthorisation>((admit, refuse) =>
      told.put({ news: 'authorisationNeeded', socketId, admit, refuse }),
    );
  return channels.enter(entry.channel_name, authorise, told.put);
}

export function* refreshMoney(): SagaIterator {
  for (const read of changedByStay) yield put(read.outdated());
}
