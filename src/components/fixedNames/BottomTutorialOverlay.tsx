/*
 * Lays a dialog over the whole window, with a card of title and body near the bottom and, under
 * it, a pointer line and a copy of the help tab. It keeps no state: the caller sets `visible`, and
 * the dialog's dismissal, the close button and a released touch on the content all report through
 * `onHide`.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { Dialog } from '../Dialog';
import { DialogTitle } from '../DialogTitle';
import { Icon } from '../Icon';
import { Text } from '../Text';

interface BottomTutorialOverlayProps {
  visible?: boolean;
  /** A touch anywhere calls it. */
  onHide?: () => void;
  title: string;
  body: string;
  /** How far the help tab is from the window's starting edge: it is the fourth of five. */
  position?: DimensionValue;
}

/** Explains the help tab, whose copy it draws over the dimmed page. */
export function BottomTutorialOverlay({
  visible,
  onHide,
  title,
  body,
  position = '60%',
}: BottomTutorialOverlayProps) {
  // The inner view takes the touches that no child has claimed, so a release on the blank part
  // hides the overlay too.
  return (
    <Dialog
      visible={visible}
      label={title}
      onDismiss={onHide}
      rise={SIZES.BASE * 8}
      scroll={false}
      style={styles.window}
      contentStyle={styles.content}
    >
      <View onStartShouldSetResponder={() => true} onResponderRelease={onHide} style={styles.content}>
        <View style={styles.card}>
          <DialogTitle title={title} onClose={() => onHide?.()} />
          <Text h4 left>
            {body}
          </Text>
        </View>
        <View style={[styles.tab, { marginStart: position }]}>
          <View style={styles.pointer} />
          <Icon name="help" size={28} color={COLORS.WHITE} />
          <Text h6 medium white numberOfLines={1}>
            {t('loginScreen:help')}
          </Text>
        </View>
      </View>
    </Dialog>
  );
}

/**
 * The tab is 20% wide, so three tabs before it make 3 × 20% = 60%, the default `position`. Change
 * both together.
 */
const styles = StyleSheet.create({
  window: { flex: 1, width: '100%', maxWidth: '100%', backgroundColor: COLORS.TRANSPARENT },
  content: { flex: 1, justifyContent: 'flex-end', padding: 0 },
  card: { ...card, marginHorizontal: SIZES.BASE },
  tab: { width: '20%', alignItems: 'center' },
  pointer: {
    width: 2,
    height: SIZES.BASE * 5,
    marginVertical: SIZES.BASE / 2,
    backgroundColor: COLORS.WHITE,
  },
});
