import type { ScreenProps } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { openNotification } from '../shared/openNotification';
import { notificationList } from '../state/notifications';
import { NotificationScreenContent } from './NotificationScreenContent';

export function NotificationScreen({ navigation }: ScreenProps<'Notifications'>) {
  const read = useRead(notificationList, (state) => state.AllNotificationReducer, undefined);
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  return (
    <NotificationScreenContent
      read={read}
      onOpen={(record) => openNotification(navigation, record, isPatient)}
    />
  );
}
