import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { changeAllNotifications, changeNotification, notificationList } from '../state/notifications';

const changes = [notificationList];

function* fetchAgain(): SagaIterator {
  yield put(notificationList.request());
}

export const notificationsHandlers: Handlers = [
  handleLatest(notificationList),
  handle(changeNotification, { changes }),
  handle(changeAllNotifications, { changes, then: fetchAgain }),
];
