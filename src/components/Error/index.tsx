import { StyleSheet } from 'react-native';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { Icon } from '../Icon';
import { Illustration } from '../Illustration';
import { LiveText } from '../LiveText';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface ErrorProps {
  onRefresh?: () => void;
  /** Accepted, but never shown: every failure gets the same sentence. */
  error?: unknown;
}

/** Shown in place of content that could not be read. It has no page margin of its own. */
export function Error({ onRefresh }: ErrorProps) {
  return (
    <Block style={styles.area}>
      <Block middle style={styles.card}>
        <Illustration name="oops" width={160} />
        <LiveText
          role="alert"
          text={t('Generic:error')}
          h3
          medium
          center
          color={COLORS.ERROR}
          style={styles.message}
        />
        <Touchable accessibilityRole="button" onPress={() => onRefresh?.()} style={styles.refresh}>
          <Icon name="refresh" size={20} color={COLORS.LINK} />
          <Text h3 medium color={COLORS.LINK}>
            {t('Generic:refresh')}
          </Text>
        </Touchable>
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, justifyContent: 'center' },
  card: {
    padding: SIZES.BASE,
    paddingTop: SIZES.BASE * 2,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
  // This width breaks the sentence into two even lines in each language.
  message: { marginTop: SIZES.BASE * 1.5, maxWidth: isRTL ? 240 : 300 },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
    // The touch target leaves room above its words. With this margin they stand 20 below the message.
    marginTop: 9,
    paddingHorizontal: SIZES.BASE,
  },
});
