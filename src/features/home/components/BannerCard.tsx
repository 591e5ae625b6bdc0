import { memo } from 'react';
import { Image, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Banner } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import { openBanner } from '../rules/openBanner';

interface BannerCardProps {
  item: Banner;
  navigation: Pick<Navigation, 'navigate'>;
  style?: StyleProp<ViewStyle>;
}

export const BANNER_HEIGHT = SIZES.CARD_IMAGE_HEIGHT * 0.75;

export const BannerCard = memo(function BannerCard({ item, navigation, style }: BannerCardProps) {
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const uri = item.media?.[0]?.url;
  return (
    <Touchable
      role="button"
      aria-label={item.title || t('titles:offers')}
      activeOpacity={1}
      onPress={() => openBanner(item, navigation, isPatient)}
      style={[styles.card, style]}
    >
      {!!uri && (
        <Image
          aria-hidden
          source={{ uri }}
          resizeMode="stretch"
          progressiveRenderingEnabled
          style={styles.picture}
        />
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    height: BANNER_HEIGHT,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
});
