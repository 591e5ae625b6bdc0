import { ApiClient, Endpoints, pathOf, settled, usableList, withQuery } from '@/foundation/api';
import { notSignedIn, operation, readOperation, requestSlice } from '@/foundation/request';
import type { NotificationRecord } from '@/records';

export type NotificationId = NotificationRecord['id'] | string;
export type StatusChange = { id: NotificationId; status: 'read' | 'unread' | 'delete' };
type BulkChange = {
  status: 'markAllAsRead' | 'markAllAsUnRead' | 'deleteAllRead' | 'deleteAllUnRead';
};

const { ALL_NOTIFICATIONS } = Endpoints;
/** All operations on the list are acknowledged and cleared together. */
export const sharedNames = {
  toggle: 'FETCH_ALL_NOTIFICATION_SUCCESS_OR_ERROR_TOGGLE',
  reset: 'RESET_ALL_NOTIFICATION',
};

export const setSeen = (notificationId: NotificationId, seen: boolean) =>
  ApiClient.putRequestData(withQuery(`${ALL_NOTIFICATIONS}update`, { notificationId, seen }));

const readNotifications = async () =>
  usableList(await ApiClient.getRequestData<NotificationRecord[]>(ALL_NOTIFICATIONS));

export const notificationList = readOperation({
  type: 'FETCH_ALL_NOTIFICATION',
  names: sharedNames,
  field: 'allNotifications',
  run: readNotifications,
});

export const changeNotification = operation({
  type: 'MARK_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names: sharedNames,
  async run({ id, status }: StatusChange) {
    async function isDone() {
      const all = await readNotifications();
      if (all === notSignedIn) return undefined;
      const record = all.find((each) => `${each.id}` === `${id}`);
      return (status === 'delete' ? !record : record?.seen === (status === 'read')) || undefined;
    }
    const isDelete = status === 'delete';
    await settled<unknown>(
      isDelete ? ApiClient.deleteRequest(ALL_NOTIFICATIONS + pathOf(id)) : setSeen(id, status === 'read'),
      isDone,
    );
  },
});

const BULK_REQUESTS: Record<BulkChange['status'], () => Promise<unknown>> = {
  markAllAsRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/true`),
  markAllAsUnRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/false`),
  deleteAllRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/true`),
  deleteAllUnRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/false`),
};

/** None of these is left. */
const UNDONE: Record<BulkChange['status'], (record: NotificationRecord) => boolean> = {
  markAllAsRead: ({ seen }) => !seen,
  markAllAsUnRead: ({ seen }) => seen,
  deleteAllRead: ({ seen }) => seen,
  deleteAllUnRead: ({ seen }) => !seen,
};

export const changeAllNotifications = operation({
  type: 'MARK_ALL_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names: sharedNames,
  async run({ status }: BulkChange) {
    async function isDone() {
      const all = await readNotifications();
      if (all === notSignedIn) return undefined;
      // System notifications may stay as they are.
      return !all.some((record) => !record.meta && UNDONE[status](record)) || undefined;
    }
    await settled<unknown>(BULK_REQUESTS[status](), isDone);
  },
});

export const AllNotificationReducer = requestSlice([notificationList]);
