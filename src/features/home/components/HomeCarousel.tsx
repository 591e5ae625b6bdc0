import { useState, type ComponentType, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { PageDots } from '@/components/Carousel/PageDots';
import { Icon } from '@/components/Icon';
import { RetryRow } from '@/components/RetryRow';
import { Shape, Skeleton } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTextGrowth } from '@/components/useTextGrowth';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { card, COLORS, SIZES, slopFor } from '@/foundation/theme';
import type { AppointmentDTO } from '@/records';
import type { Home } from '../hooks/useHome';
import { useIsOneColumn } from '../hooks/useIsOneColumn';
import { BannerCard } from './BannerCard';

const CARD_HEIGHT = SIZES.CARD_IMAGE_HEIGHT * 0.8;
const DOTS_HEIGHT = 14;
/** The room above and below the cards, for their shadow. */
const MARGIN = SIZES.BASE / 2;

interface HomeCarouselProps {
  home: Home;
  navigation: Pick<Navigation, 'navigate'>;
  AppointmentCard: ComponentType<{ data: AppointmentDTO; onPress: () => void }>;
}

/** Shows what is about to start, then the banners. The placeholder is as high, so the tiles don't move. */
export function HomeCarousel({ home, navigation, AppointmentCard }: HomeCarouselProps) {
  const growth = useTextGrowth();
  const height = CARD_HEIGHT * (useIsOneColumn() ? growth + 0.6 : growth);
  const isUnknown = home.appointmentsFailed && home.appointments.length === 0;
  const pages = [
    ...(isUnknown ? [<RetryRow key="failed" onRetry={home.refresh} style={styles.failed} />] : []),
    ...home.appointments.map((data) => (
      <AppointmentCard
        key={`appointment ${data.appointmentId}`}
        data={data}
        onPress={() => home.join(data.appointmentId)}
      />
    )),
    ...home.banners.map((item, place) => (
      <BannerCard key={`banner ${place}`} item={item} navigation={navigation} style={styles.banner} />
    )),
  ];
  // This is the key of the pages: when an appointment's time comes, the carousel starts at the front again.
  const ready = home.appointments.map(({ appointmentId }) => appointmentId).join();

  return (
    <>
      {home.failed && !isUnknown && <RetryRow onRetry={home.refresh} />}
      {pages.length > 0 ? (
        <Pages key={ready} pages={pages} height={height} />
      ) : (
        <View style={[styles.placeholder, { height }]}>
          {home.isAwaited ? <Awaited height={height} /> : <NoAppointment />}
        </View>
      )}
    </>
  );
}

function Pages({ pages, height }: { pages: ReactElement[]; height: number }) {
  const [turnedTo, turnTo] = useState(0);
  const index = Math.min(turnedTo, pages.length - 1);
  return (
    <View style={[styles.pages, { height: height + 2 * MARGIN + DOTS_HEIGHT }]}>
      <Carousel index={index} onIndexChange={turnTo}>
        {pages.map((page) => (
          <View key={page.key} style={styles.page}>
            {page}
          </View>
        ))}
      </Carousel>
      <View style={styles.dots}>
        {/* The dots are also a button, for those who cannot swipe. */}
        {pages.length > 1 && (
          <Touchable
            role="button"
            aria-label={`${t('profileScreen:nextCard')}, ${index + 1}/${pages.length}`}
            hitSlop={slopFor(DOTS_HEIGHT)}
            onPress={() => turnTo((index + 1) % pages.length)}
            style={styles.next}
          >
            <PageDots count={pages.length} index={index} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const Awaited = ({ height }: { height: number }) => (
  <Skeleton>
    <Shape width="100%" height={height} radius={SIZES.CARD_BORDER_RADIUS} />
  </Skeleton>
);

const NoAppointment = () => (
  <View style={styles.empty}>
    <Icon name="calendar" size={SIZES.ICON_LARGE} />
    <Text h3 center color={COLORS.PRIMARY}>
      {t('profileScreen:noAppointment')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pages: { marginHorizontal: -SIZES.BASE, marginVertical: -MARGIN },
  page: { flex: 1, paddingHorizontal: SIZES.BASE, paddingVertical: MARGIN },
  banner: { height: '100%' },
  dots: { height: DOTS_HEIGHT, alignItems: 'center' },
  next: { flex: 1, justifyContent: 'center', paddingHorizontal: SIZES.BASE },
  placeholder: { marginBottom: DOTS_HEIGHT },
  failed: { flex: 1 },
  empty: { ...card, flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.BASE / 2 },
});
