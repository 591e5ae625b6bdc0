import {
  changeAllNotifications,
  changeNotification,
  markReadAndRefetch,
  notificationList,
} from './notifications';

export const {
  request: fetchAllNotificationsAction,
  success: fetchAllNotificationsSuccessAction,
  failure: fetchAllNotificationsErrorAction,
  toggle: fetchAllNotificationsSuccessAndErrorToggleAction,
  reset: resetAllNotificationsAction,
} = notificationList;

export const {
  request: changeNotificationStatusAction,
  success: changeNotificationStatusSuccessAction,
  failure: changeNotificationStatusErrorAction,
} = changeNotification;

export const {
  request: changeAllNotificationStatusAction,
  success: changeAllNotificationStatusSuccessAction,
  failure: changeAllNotificationStatusErrorAction,
} = changeAllNotifications;

export const {
  request: changeNotificatioStatusToReadAction,
  success: changeNotificatioStatusToReadSuccessAction,
  failure: changeNotificatioStatusToReadErrorAction,
} = markReadAndRefetch;
