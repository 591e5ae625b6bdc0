import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { notificationList } from '@/features/notifications/state/notifications';
import { doctorPersonalProfileUpdate } from '@/features/profiles/state/doctorPersonalProfileUpdate';
import { patientProfileUpdate } from '@/features/profiles/state/patientProfileUpdate';
import { handleLatest, type Handlers } from '@/foundation/request';
import { banners, offers } from '../state/banners';

/** The account's language may have changed, and the notifications' with it. */
function* readNotificationsAgain(): SagaIterator {
  yield put(notificationList.outdated());
}

export const homeHandlers: Handlers = [
  handleLatest(banners),
  handleLatest(offers),
  {
    types: [patientProfileUpdate.types.success, doctorPersonalProfileUpdate.types.success],
    work: readNotificationsAgain,
  },
];
