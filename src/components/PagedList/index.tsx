import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/foundation/theme';
import type { Pages } from '@/store/usePages';
import { FlatListPagination } from '../FlatListPagination';
import { Loaded } from '../Loaded';
import { Loading } from '../Loading';
import { RetryRow } from '../RetryRow';

interface PagedListProps<Item> extends Omit<ComponentProps<typeof FlatListPagination<Item>>, 'data'> {
  pages: Pages<Item>;
  skeleton?: ReactNode;
  empty?: ReactNode;
}

/** The list of `usePages`: it asks for the next page near its end, and starts afresh when pulled down. */
export function PagedList<Item>({ pages, skeleton, empty, ...list }: PagedListProps<Item>) {
  const { loading, failed, isAtEnd, loadNext } = pages;
  return (
    <Loaded
      read={{ ...pages, failed: failed && !isAtEnd, reload: pages.retry }}
      skeleton={skeleton}
      empty={empty}
    >
      {(items) => (
        <FlatListPagination
          role="list"
          data={items}
          refresh={pages.reload}
          // After a failure only the retry button asks again, or the list would ask endlessly while offline.
          onEndReached={failed ? undefined : loadNext}
          isLoading={loading}
          onEndReachedThreshold={1.5}
          ListFooterComponent={
            <View style={styles.footer}>
              {failed && isAtEnd && <RetryRow onRetry={loadNext} />}
              {loading && <Loading size="small" />}
            </View>
          }
          {...list}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({ footer: { minHeight: SIZES.BASE * 3, marginBottom: SIZES.BASE * 2 } });
