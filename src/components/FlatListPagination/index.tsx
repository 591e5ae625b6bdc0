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
  // A list reports each end only once. One that it reached while loading is made up for, if it is still the end.
  const missedEnd = useRef<number>(undefined);
  function reachEnd() {
    missedEnd.current = isLoading ? count : undefined;
    if (count > 0 && !isLoading) onEndReached?.();
  }
  const makeUp = useEffectEvent(() => missedEnd.current === count && reachEnd());
  useEffect(() => {
    if (!isLoading) makeUp();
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
  // A paged list keeps this room: were it to come and go, every failed page would be asked for again at once.
  footer: { height: SIZES.BASE * 3 },
});
