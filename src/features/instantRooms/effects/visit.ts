import type { Channel, SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import type { InstantPusherData } from '@/foundation/routes';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, Room, RoomNews } from '@/platform/channels/types';
import type { PatientId, PatientRoomStay } from '@/records';
import { changedByStay } from '../state/changedByStay';

/** The service asks for the back end's word each time the connection is renewed. */
export interface AtTheDoor {
  news: 'atTheDoor';
  socketId: string;
  admit(authorisation: ChannelAuthorisation): void;
  refuse(failure: unknown): void;
}
export type Told = RoomNews | AtTheDoor;

/** What is known of a stay beside the store, from the entry to the end. */
export interface Visit {
  entry: InstantPusherData;
  /** The place in another room. */
  earlier?: PatientRoomStay;
  patientId: PatientId;
  told: Channel<Told>;
  room: Room;
  /** From the back end's word on the place is the patient's, heard or not, and nothing may be booked again. */
  isAdmitted: boolean;
}

export function enterChannel({ entry, told }: Pick<Visit, 'entry' | 'told'>) {
  const authorise = (socketId: string) =>
    new Promise<ChannelAuthorisation>((admit, refuse) =>
      told.put({ news: 'atTheDoor', socketId, admit, refuse }),
    );
  return channels.enter(entry.channel_name, authorise, told.put);
}

export function* refreshMoney(): SagaIterator {
  for (const read of changedByStay) yield put(read.outdated());
}
