export const systemNotificationScreen = {
  unreadNotifications: 'Unread Notifications',
  readNotifications: 'Read Notifications',
  systemNotifications: 'System Notifications',
};
