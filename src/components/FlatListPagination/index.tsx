import { useEffect, useEffectEvent, useRef, type Ref } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Loading } from '../Loading';
import { RefreshControl } from '../RefreshControl';

interface FlatListPaginationProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'onEndReached'> {
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[] | null | undefined;
  /** Called when the list is pulled down. */
  refresh?: () => void;
  disableRefresh?: boolean;
  /** Asks for the next page. Never called while one is loading. */
  onEndReached?: () => void;
  isLoading?: boolean;
}

export function FlatListPagination<Item>({
  data,
  refresh,
  disableRefresh,
  onEndReached,
  isLoading,
  ...rest
}: FlatListPaginationProps<Item>) {
  const count = data?.length ?? 0;
  // A list reports each end only once, and we ignore an end that it reaches while a page is loading. So we note
  // how long the list was then. If it is as long after the loading, we ask for the next page.
  const lengthAtMissedEnd = useRef<number>(undefined);
  function reachEnd() {
    lengthAtMissedEnd.current = isLoading ? count : undefined;
    if (count > 0 && !isLoading) onEndReached?.();
  }
  const makeUpForMissedEnd = useEffectEvent(() => lengthAtMissedEnd.current === count && reachEnd());
  useEffect(() => {
    if (!isLoading) makeUpForMissedEnd();
  }, [isLoading]);

  return (
    <FlatList
      data={data}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.5}
      refreshControl={refresh && !disableRefresh ? <RefreshControl onRefresh={refresh} /> : undefined}
      ListFooterComponent={
        <View style={(onEndReached || isLoading) && styles.footer}>
          {isLoading && <Loading size={count ? 'small' : 'large'} />}
        </View>
      }
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  // A paged list always keeps this room for its spinner. If the room came and went, the list would report its
  // end again after each page that failed, and ask for that page without end.
  footer: { height: SIZES.BASE * 3 },
});
