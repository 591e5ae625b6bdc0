export const mainNotification = {
  unRead: 'Unread',
  read: 'Read',
  markAllRead: 'Mark all Read',
  markAllUnread: 'Mark all Unread',
  deletAllUnread: 'Delete all',
  deletAllread: 'Delete all',
};
