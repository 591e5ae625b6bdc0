import type { Channel, SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { t } from '@/foundation/i18n';
import type { Made } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, Room, RoomNews } from '@/platform/channels/types';
import type { PatientId, PatientRoomStay } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { bookRoomOnce, knock, type Booked } from '../state/bookRoomOnce';
import { rejoinData, type PatientStay } from '../state/patientStay';

/** The service asks for the back end's word each time the connection is renewed. */
interface AtTheDoor {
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
  /** From then on nothing may be booked again. */
  isBooked: boolean;
  hasEntered: boolean;
}

export const stayIn = (state: RootState): PatientStay => state.PatientStayReducer;

export function enterChannel({ entry, told }: Pick<Visit, 'entry' | 'told'>) {
  const authorise = (socketId: string) =>
    new Promise<ChannelAuthorisation>((admit, refuse) =>
      told.put({ news: 'atTheDoor', socketId, admit, refuse }),
    );
  return channels.enter(entry.channel_name, authorise, told.put);
}

/** The first admission books. Every later one takes up the stay, as its record now is. */
function* authorise(visit: Visit, socketId: string): SagaIterator<ChannelAuthorisation> {
  const { entry, patientId } = visit;
  if (!visit.isBooked) {
    const booked: Made<Booked> = yield call(bookRoomOnce.run, { socketId, patientId, entry });
    const { authorisation, stay } = booked;
    if (stay && stay.channelName !== entry.channel_name) {
      visit.earlier = stay;
      throw t('AppointmentWizard:bookedByEarlierTry');
    }
    visit.isBooked = true;
    if (authorisation) return authorisation;
  }
  const { record }: PatientStay = yield select(stayIn);
  return yield call(knock, { socketId, patientId, entry: rejoinData(record!) });
}

export function* openDoor(visit: Visit, { socketId, admit, refuse }: AtTheDoor): SagaIterator {
  try {
    admit(yield call(authorise, visit, socketId));
  } catch (failure) {
    refuse(failure);
  }
}
