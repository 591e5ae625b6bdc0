import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/PagedList';
import type { SearchDelay } from '@/components/SearchStrip/useSearchDelay';
import { Shape, Skeleton, SkeletonCards } from '@/components/Skeleton';
import type { PagedRead } from '@/foundation/request';
import { card, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentListQuery } from '@/records';
import type { RootState } from '@/store/rootReducer';
import { usePages } from '@/store/usePages';

export interface AppointmentTabListProps<Slice> {
  list: PagedRead<AppointmentListQuery, AppointmentDTO, NoInfer<Slice>>;
  slice: (state: RootState) => Slice;
  query: AppointmentListQuery;
  covered: SearchDelay['covered'];
  renderCard: (appointment: AppointmentDTO) => ReactElement;
  empty: (reload: () => void) => ReactNode;
  onReload?: () => void;
}

/** One tab's list. It is read when the tab opens, and again whenever a search or a filter is applied. */
export function AppointmentTabList<Slice>({
  list,
  slice,
  query,
  covered,
  renderCard,
  empty,
  onReload,
}: AppointmentTabListProps<Slice>) {
  const pages = usePages(list, slice, query, { againAt: query });
  function reload() {
    pages.reload();
    onReload?.();
  }
  return (
    <PagedList
      pages={covered({ ...pages, reload })}
      skeleton={<CardsSkeleton />}
      empty={empty(reload)}
      keyExtractor={({ appointmentId }) => String(appointmentId)}
      renderItem={({ item }) => renderCard(item)}
      // Five cards fill a screen; a screen and a half on either side stay drawn.
      initialNumToRender={5}
      windowSize={4}
    />
  );
}

const CardsSkeleton = () => (
  <Skeleton>
    <SkeletonCards count={4} style={styles.card}>
      <Shape width={48} height={48} radius={24} />
      <View style={styles.lines}>
        <Shape width={100} height={12} />
        <Shape width={170} height={18} />
        <Shape width={70} height={14} />
      </View>
    </SkeletonCards>
  </Skeleton>
);

const styles = StyleSheet.create({
  card: {
    ...card,
    flexDirection: 'row',
    gap: SIZES.BASE * 0.75,
    marginTop: 0,
    marginBottom: SIZES.BASE * 0.75,
  },
  lines: { gap: SIZES.BASE * 0.75 },
});
