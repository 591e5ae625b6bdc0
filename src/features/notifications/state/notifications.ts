import { ApiClient, Endpoints, pathOf, usableList, withQuery } from '@/foundation/api';
import { operation, readOperation, requestSlice } from '@/foundation/request';
import type { NotificationRecord } from '@/records';

type NotificationId = NotificationRecord['id'] | string;
export type StatusChange = { id: NotificationId; status: 'read' | 'unread' | 'delete' };
type BulkChange = {
  status: 'markAllAsRead' | 'markAllAsUnRead' | 'deleteAllRead' | 'deleteAllUnRead';
};

const { ALL_NOTIFICATIONS } = Endpoints;
const names = { toggle: 'FETCH_ALL_NOTIFICATION_SUCCESS_OR_ERROR_TOGGLE', reset: 'RESET_ALL_NOTIFICATION' };

const setSeen = (notificationId: NotificationId, seen: boolean) =>
  ApiClient.putRequestData(withQuery(`${ALL_NOTIFICATIONS}update`, { notificationId, seen }));

export const notificationList = readOperation({
  type: 'FETCH_ALL_NOTIFICATION',
  names,
  field: 'allNotifications',
  run: async () => usableList(await ApiClient.getRequestData<NotificationRecord[]>(ALL_NOTIFICATIONS)),
});

export const changeNotification = operation({
  type: 'MARK_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names,
  field: 'changed',
  async run({ id, status }: StatusChange) {
    if (status === 'delete') await ApiClient.deleteRequest(ALL_NOTIFICATIONS + pathOf(id));
    else await setSeen(id, status === 'read');
  },
});

const BULK_REQUESTS: Record<BulkChange['status'], () => Promise<unknown>> = {
  markAllAsRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/true`),
  markAllAsUnRead: () => ApiClient.putRequestData(`${ALL_NOTIFICATIONS}update/false`),
  deleteAllRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/true`),
  deleteAllUnRead: () => ApiClient.deleteRequest(`${ALL_NOTIFICATIONS}status/false`),
};

export const changeAllNotifications = operation({
  type: 'MARK_ALL_AS_READ_UNREAD_DELETE_NOTIFICATION',
  names,
  field: 'changedAll',
  run: async ({ status }: BulkChange) => void (await BULK_REQUESTS[status]()),
});

export const markReadAndRefetch = operation({
  type: 'MARK_AS_READ_DROPDOWN_NOTIFICATION',
  names,
  field: 'afterReadData',
  run: ({ id }: { id: NotificationId }) => setSeen(id, true),
});

const noOutcomes = {
  markAsReadUnreadDeleteSuccess: false,
  markAsReadUnreadDeleteError: false,
  allReadUnreadDeleteSuccess: false,
  allReadUnreadDeleteError: false,
  markAsReadUnreadDeleteDropdownSuccess: false,
  markAsReadUnreadDeleteDropdownError: false,
};
const initial = { ...noOutcomes, afterReadData: null as unknown, fetchAgain: true };

/** The writes share the list's `isLoading` and its error value, and have two flags each. */
function outcomesOf({ types }: Pick<typeof notificationList, 'types'>, name: string, answerField?: string) {
  const flags = (raised?: 'Success' | 'Error') => ({
    isLoading: !raised,
    [`${name}Success`]: raised === 'Success',
    [`${name}Error`]: raised === 'Error',
  });
  return {
    [types.request]: () => flags(),
    [types.success]: (_: unknown, { payload }: { payload: unknown }) => ({
      ...flags('Success'),
      ...(answerField && { [answerField]: payload }),
    }),
    [types.failure]: (_: unknown, { error }: { error: unknown }) => ({
      ...flags('Error'),
      allNotificationsError: error,
      fetchFirstTime: false,
    }),
  };
}

export const AllNotificationReducer = requestSlice([notificationList], {
  initial,
  on: {
    ...outcomesOf(changeNotification, 'markAsReadUnreadDelete'),
    ...outcomesOf(changeAllNotifications, 'allReadUnreadDelete'),
    ...outcomesOf(markReadAndRefetch, 'markAsReadUnreadDeleteDropdown', 'afterReadData'),
    [notificationList.types.request]: () => ({ fetchAgain: false }),
    [notificationList.types.success]: () => ({ fetchAgain: false }),
    [names.toggle]: () => ({ ...noOutcomes, fetchFirstTime: false, fetchAgain: true }),
    [names.reset]: () => initial,
  },
});
