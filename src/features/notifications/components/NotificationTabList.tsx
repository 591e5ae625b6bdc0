import { StyleSheet } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { NotificationSkeleton } from '@/components/ListSkeletons';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { SIZES } from '@/foundation/theme';
import type { NotificationRecord } from '@/records';
import type { Reading } from '@/store/useRead';
import type { NotificationTab } from '../rules/sortIntoTabs';
import { BulkButtons } from './BulkButtons';
import { NotificationCard } from './NotificationCard';

interface NotificationTabListProps {
  tab: NotificationTab;
  read: Reading<NotificationRecord[]>;
  onOpen: (record: NotificationRecord) => void;
}

export function NotificationTabList({ tab, read, onOpen }: NotificationTabListProps) {
  // Until the list has been read again, a card may show a record that is gone.
  const disabled = read.outdated;
  const mayHaveCards = read.data ? read.data.length > 0 : !read.failed;
  return (
    <>
      {tab !== 'system' && mayHaveCards && <BulkButtons tab={tab} disabled={disabled || !read.data} />}
      <Loaded
        read={read}
        skeleton={<NotificationSkeleton />}
        empty={<NoDataFound noDataImage onRefresh={read.reload} />}
      >
        {(records) => (
          <FlatListPagination
            role="list"
            data={records}
            refresh={read.reload}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <NotificationCard record={item} {...{ tab, disabled, onOpen }} />}
            contentContainerStyle={styles.cards}
          />
        )}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: SIZES.BASE * 0.75, paddingBottom: SIZES.BASE * 2 } });
