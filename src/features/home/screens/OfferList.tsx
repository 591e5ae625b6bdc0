import { StyleSheet } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { NoDataFound } from '@/components/NoDataFound';
import { Shape, Skeleton } from '@/components/Skeleton';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { Banner } from '@/records';
import { BANNER_HEIGHT, BannerCard } from '../components/BannerCard';

interface OfferListProps {
  offers: Banner[];
  loading: boolean;
  /** Why the offers could not be read, if so. */
  failure?: string;
  getAllBanners: () => void;
  navigation: Pick<Navigation, 'navigate'>;
}

export function OfferList({ offers, loading, failure, getAllBanners, navigation }: OfferListProps) {
  if (offers.length > 0) {
    return (
      <FlatListPagination
        data={offers}
        renderItem={({ item }) => <BannerCard item={item} navigation={navigation} />}
        refresh={getAllBanners}
        contentContainerStyle={styles.list}
      />
    );
  }
  if (loading) {
    return (
      <Skeleton style={styles.list}>
        {[0, 1, 2].map((place) => (
          <Shape key={place} width="100%" height={BANNER_HEIGHT} radius={SIZES.CARD_BORDER_RADIUS} />
        ))}
      </Skeleton>
    );
  }
  return (
    <NoDataFound
      noDataImage
      content={failure}
      onRefresh={getAllBanners}
      button
      buttonText={t('Generic:refresh')}
      onPress={getAllBanners}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 10, paddingHorizontal: SIZES.BASE } });
