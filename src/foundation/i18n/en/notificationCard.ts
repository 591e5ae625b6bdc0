export const notificationCard = {
  markAsRead: 'Mark as Read',
  markAsUnread: 'Mark as Unread',
  open: 'Open',
  delete: 'Delete',
};
