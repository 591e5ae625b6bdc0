import type { ScreenProps } from '@/foundation/routes';
import { useRead } from '@/store/useRead';
import { openNotification } from '../shared/openNotification';
import { notificationList } from '../state/notifications';
import { NotificationScreenContent } from './NotificationScreenContent';

export function NotificationScreen({ navigation }: ScreenProps<'Notifications'>) {
  const read = useRead(notificationList, (state) => state.AllNotificationReducer, undefined);
  return <NotificationScreenContent read={read} onOpen={(record) => openNotification(navigation, record)} />;
}
