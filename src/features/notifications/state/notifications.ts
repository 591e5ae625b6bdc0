import { ApiClient, Endpoints, pathOf, usableList, withQuery } from '@/foundation/api';
import { operation, readOperation, requestSlice } from '@/foundation/request';
import type { NotificationRecord } from '@/records';

export type NotificationId = NotificationRecord['id'] | string;
export type StatusChange = { id: NotificationId; status: 'read' | 'unread' | 'delete' };
type BulkChange = {
  status: 'markAllAsRead' | 'markAllAsUnRead' | 'deleteAllRead' | 'deleteAllUnRead';
};

const { ALL_NOTIFICATIONS } = Endpoints;
/** All operations on the list share these two action types. */
export const sharedNames = {
  toggle: 'FETCH_ALL_NOTIFICATION_SUCCESS_OR_ERROR_TOGGLE',
  reset: 'RESET_ALL_NOTIFICATION',
};

export const setSeen = (notificationId: NotificationId, seen: boolean) =>
  ApiClient.putRequestData(withQuery(`${ALL_NOTIFICATIONS}update`, { notificationId, seen }));

export const notificationList = readOperation({
  type: 'FETCH_ALL_NOTIFICATION',
  names: sharedNames,
  field: 'allNotifications',
  run: () => ApiClient.getRequestData<NotificationRecord[]>(ALL_NOTIFICATIONS).then(usableList),
});

// If the answer to a change is lost, the list shows what has become of it: it is read again after every outcome.
export const changeNotification = operation({
  type: 'MARK_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names: sharedNames,
  run: ({ id, status }: StatusChange): Promise<unknown> =>
    status === 'delete'
      ? ApiClient.deleteRequest(ALL_NOTIFICATIONS + pathOf(id))
      : setSeen(id, status === 'read'),
});

const BULK_REQUESTS: Record<BulkChange['status'], () => Promise<unknown>> = {
  markAllAsRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/true`),
  markAllAsUnRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/false`),
  deleteAllRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/true`),
  deleteAllUnRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/false`),
};

export const changeAllNotifications = operation({
  type: 'MARK_ALL_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names: sharedNames,
  run: ({ status }: BulkChange) => BULK_REQUESTS[status](),
});

export const AllNotificationReducer = requestSlice([notificationList]);
