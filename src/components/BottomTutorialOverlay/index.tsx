/*
 * Fills the window with a dimmed dialog and pushes a title, a body and a drawn copy of a tab to
 * its lower end. The component holds no state: `visible` comes in from the caller, and the close
 * button, a touch on the content and the dialog's own dismissal all lead to the same `onHide`. The
 * caller must clear `visible` there, or the overlay stays.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Dialog } from '../Dialog';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { Text } from '../Text';

interface BottomTutorialOverlayProps {
  visible?: boolean;
  /** A touch anywhere calls it. */
  onHide?: () => void;
  /**
   * Serves as the heading and also as the dialog's accessible label.
   */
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
  // The inner view claims touches, so that a release on plain text or empty space calls `onHide`
  // too. React Native asks the deepest view first, so a control that takes the touch itself keeps
  // it from this handler.
  return (
    <Dialog
      visible={visible}
      label={title}
      onDismiss={onHide}
      rise={SIZES.BASE * 8}
      scroll={false}
      backdropColor="rgba(0, 0, 0, 0.85)"
      style={styles.window}
      contentStyle={styles.content}
    >
      <View onStartShouldSetResponder={() => true} onResponderRelease={onHide} style={styles.content}>
        <IconButton
          name="close"
          size={30}
          color={COLORS.WHITE}
          label={t('notificationsScr:close')}
          onPress={onHide}
          style={styles.close}
        />
        <Text h2 bold white role="heading" style={styles.text}>
          {title}
        </Text>
        <Text h4 white style={styles.text}>
          {body}
        </Text>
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
 * A tab is a fifth of the width, so the default start margin of 60% skips three tabs and lands on
 * the fourth. Percentages are measured against the parent, hence the zero padding.
 */
const styles = StyleSheet.create({
  window: { flex: 1, width: '100%', maxWidth: '100%', backgroundColor: COLORS.TRANSPARENT },
  content: { flex: 1, justifyContent: 'flex-end', padding: 0 },
  close: { position: 'absolute', top: 0, end: SIZES.BASE / 2 },
  text: { marginTop: SIZES.BASE / 2, marginHorizontal: SIZES.BASE },
  tab: { width: '20%', alignItems: 'center' },
  pointer: {
    width: 2,
    height: SIZES.BASE * 5,
    marginVertical: SIZES.BASE / 2,
    backgroundColor: COLORS.WHITE,
  },
});
