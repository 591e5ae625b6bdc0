import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import { handle, operation } from '@/foundation/request';
import { notificationList, setSeen, sharedNames, type NotificationId } from '../state/notifications';

export const markReadAndRefetch = operation({
  type: 'MARK_AS_READ_DROPDOWN_NOTIFICATION',
  names: sharedNames,
  run: ({ id }: { id: NotificationId }) => setSeen(id, true),
});

function* fetchAgain(): SagaIterator {
  yield put(notificationList.request());
}

export const unusedNotificationsHandlers = [
  handle(markReadAndRefetch, { changes: [notificationList], then: fetchAgain }),
];
