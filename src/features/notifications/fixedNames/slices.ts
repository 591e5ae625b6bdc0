import { flagsOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import {
  changeAllNotifications,
  changeNotification,
  notificationList,
  sharedNames,
} from '../state/notifications';
import { markReadAndRefetch } from './operations';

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

export const AllNotificationReducer = requestSlice([flagsOf(notificationList, 'allNotifications')], {
  initial: initial as Record<string, unknown>,
  on: {
    ...outcomesOf(changeNotification, 'markAsReadUnreadDelete'),
    ...outcomesOf(changeAllNotifications, 'allReadUnreadDelete'),
    ...outcomesOf(markReadAndRefetch, 'markAsReadUnreadDeleteDropdown', 'afterReadData'),
    [notificationList.types.request]: () => ({ fetchAgain: false }),
    [notificationList.types.success]: () => ({ fetchAgain: false }),
    [sharedNames.toggle]: () => ({ ...noOutcomes, fetchFirstTime: false, fetchAgain: true }),
    [sharedNames.reset]: () => initial,
  },
});
