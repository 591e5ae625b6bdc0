import { StyleSheet } from 'react-native';
import { Tabs } from '@/components/Tabs';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { NotificationRecord } from '@/records';
import type { Reading } from '@/store/useRead';
import { NotificationTabList } from '../components/NotificationTabList';
import { sortIntoTabs, type NotificationTab } from '../rules/sortIntoTabs';

interface NotificationScreenContentProps {
  read: Reading<NotificationRecord[]>;
  onOpen: (record: NotificationRecord) => void;
}

export function NotificationScreenContent({ read, onOpen }: NotificationScreenContentProps) {
  const tabs = read.data && sortIntoTabs(read.data);
  const listOf = (tab: NotificationTab) => (
    <NotificationTabList tab={tab} read={{ ...read, data: tabs && tabs[tab] }} onOpen={onOpen} />
  );
  return (
    <Tabs
      tabOneText={t('mainNotification:unRead')}
      tabTwoText={t('mainNotification:read')}
      tabThreeText={t('notificationsScr:system')}
      tabOneComponent={listOf('unread')}
      tabTwoComponent={listOf('read')}
      tabThreeComponent={listOf('system')}
      style={styles.tabs}
      bodyStyle={styles.body}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 0 },
  body: { gap: SIZES.BASE * 0.75, paddingTop: SIZES.BASE * 0.75, paddingBottom: 0 },
});
