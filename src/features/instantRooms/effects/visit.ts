import type { Channel, SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { parseJson } from '@/foundation/format/parseJson';
import { t } from '@/foundation/i18n';
import type { Made } from '@/foundation/request';
import type { InstantPusherData } from '@/foundation/routes';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { channels } from '@/platform/channels';
import type { ChannelAuthorisation, Room, RoomNews } from '@/platform/channels/types';
import type { PatientId, PatientRoomStay, PromoMeta } from '@/records';
import { bookRoomOnce, knock, type Booked } from '../state/bookRoomOnce';
import { changedByStay } from '../state/changedByStay';
import { moveStay, rejoinData, stageOf, stayIn, type PatientStay } from '../state/patientStay';
import { entryEnded } from '../state/roomEntry';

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

function* takePlace(visit: Visit): SagaIterator {
  const { record }: PatientStay = yield select(stayIn);
  visit.isAdmitted = true;
  yield put(moveStay({ to: stageOf(record!.status) }));
  if (visit.entry.isNewAppointment) {
    yield call(refreshMoney);
    if (parseJson<PromoMeta>(visit.entry.promoMeta)?.promoCode) yield call(deviceStorage.remove, 'promo');
  }
  yield put(entryEnded({}));
}

/** The first admission books. Every later one takes up the stay, as its record now is. */
function* authorise(visit: Visit, socketId: string): SagaIterator<ChannelAuthorisation> {
  const { entry, patientId } = visit;
  if (entry.isNewAppointment && !visit.isAdmitted) {
    const booked: Made<Booked> = yield call(bookRoomOnce.run, { socketId, patientId, entry });
    const { authorisation, stay } = booked;
    if (stay && stay.channelName !== entry.channel_name) {
      visit.earlier = stay;
      throw t('AppointmentWizard:bookedByEarlierTry');
    }
    yield call(takePlace, visit);
    if (authorisation) return authorisation;
  }
  const { record }: PatientStay = yield select(stayIn);
  const admitted: ChannelAuthorisation = yield call(knock, {
    socketId,
    patientId,
    entry: rejoinData(record!),
  });
  if (!visit.isAdmitted) yield call(takePlace, visit);
  return admitted;
}

export function* openDoor(visit: Visit, { socketId, admit, refuse }: AtTheDoor): SagaIterator {
  try {
    admit(yield call(authorise, visit, socketId));
  } catch (failure) {
    refuse(failure);
  }
}
