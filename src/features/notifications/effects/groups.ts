import { notificationsSaga } from './notifications';

export const notificationsGroups = [notificationsSaga];
