import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { changeAllNotifications, changeNotification, notificationList } from '../state/notifications';
import { markReadAndRefetch } from './operations';

export const notificationActionCreators = {
  ...creatorsOf('fetchAllNotifications', notificationList, {
    toggle: 'fetchAllNotificationsSuccessAndErrorToggleAction',
    reset: 'resetAllNotificationsAction',
  }),
  ...creatorsOf('changeNotificationStatus', changeNotification, { toggle: null }),
  ...creatorsOf('changeAllNotificationStatus', changeAllNotifications, { toggle: null }),
  ...creatorsOf('changeNotificatioStatusToRead', markReadAndRefetch, { toggle: null }),
};
export const notificationsCreators = notificationActionCreators;
