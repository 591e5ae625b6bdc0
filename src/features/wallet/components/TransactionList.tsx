import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { FlatListPagination } from '@/components/FlatListPagination';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { RetryRow } from '@/components/RetryRow';
import { SIZES } from '@/foundation/theme';
import type { WalletTransaction } from '@/records';
import type { PaymentHistory } from '../hooks/usePaymentHistory';

export interface TransactionListProps {
  history: PaymentHistory;
  refreshPage: () => void;
  /** Scrolls away with the entries. It shows a failure itself, so the list does not. */
  header?: ReactElement;
  skeleton: ReactElement;
  renderEntry: (item: WalletTransaction) => ReactElement;
}

/** The whole history comes in one answer, so only what is near the window is drawn. */
export function TransactionList({
  history,
  refreshPage,
  header,
  skeleton,
  renderEntry,
}: TransactionListProps) {
  return (
    <FlatListPagination
      // To a screen reader a list holds only items, and a header is none.
      role={!header && history.data?.length ? 'list' : undefined}
      data={history.data}
      renderItem={({ item }) => renderEntry(item)}
      refresh={refreshPage}
      windowSize={7}
      tabIndex={0}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <Block>
          {header ?? (history.failed && !!history.data?.length && <RetryRow onRetry={refreshPage} />)}
        </Block>
      }
      ListEmptyComponent={
        header && history.failed ? null : (
          <Loaded
            read={{ ...history, reload: refreshPage }}
            skeleton={skeleton}
            // Below a header, a picture would push the words out of sight.
            empty={<NoDataFound noDataImage={!header} />}
          >
            {() => null}
          </Loaded>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: SIZES.BASE, paddingBottom: SIZES.BASE * 2 },
});
