/*
 * Draws a round chat button with the number of unread messages at its corner.
 */
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Icon } from '@/components/Icon';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

/**
 * The radius is half of this, 24, which keeps the disc a circle at any size.
 */
const SIZE = 48;

/** Opens the chat beside the call. */
export function MessageButton({ unreadCount, onPress }: { unreadCount: number; onPress: () => void }) {
  // The badge lies outside the button, so the count is added to the label for screen readers. With
  // none unread the label is the word alone.
  const label = t('chat:messages');
  return (
    <View>
      <Touchable
        role="button"
        aria-label={unreadCount > 0 ? `${label}, ${unreadCount}` : label}
        onPress={onPress}
        style={styles.disc}
      >
        <Icon name="chat" color={COLORS.WHITE} />
      </Touchable>
      <Badge count={unreadCount} style={styles.badge} />
    </View>
  );
}

/**
 * The badge overlaps the disc, so it lets touches through to the button beneath.
 */
const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.AGORA_BTNS,
  },
  badge: { position: 'absolute', top: -6, end: -6, pointerEvents: 'none' },
});
