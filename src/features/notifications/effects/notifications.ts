import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle, handleLatest, together } from '@/foundation/request';
import {
  changeAllNotifications,
  changeNotification,
  markReadAndRefetch,
  notificationList,
} from '../state/notifications';

const changes = [notificationList];

function* fetchAgain(): SagaIterator {
  yield put(notificationList.request());
}

const watchFetchAllNotifications = () => handleLatest(notificationList);
const watchChangeNotificationStatus = () => handle(changeNotification, { changes });
const watchChangeNotificationStatusToRead = () => handle(markReadAndRefetch, { changes, then: fetchAgain });
const watchChangeAllNotificationStatus = () => handle(changeAllNotifications, { changes, then: fetchAgain });

export const notificationsSaga = together(
  watchFetchAllNotifications,
  watchChangeNotificationStatus,
  watchChangeNotificationStatusToRead,
  watchChangeAllNotificationStatus,
);
