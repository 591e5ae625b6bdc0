import { useId, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { direction } from '@/platform/direction';
import { Modal } from '@/platform/modal';
import { Entrance } from '../Entrance';
import { RefreshedPage } from '../RefreshControl';
import { ScrollArea } from '../ScrollArea';
import { ToastHost } from '../Toast';
import { useIsPageInView } from '../useIsPageInView';
import { useSafeInsets } from '../useSafeInsets';

export interface DialogProps {
  visible?: boolean;
  /** Called for a touch on the backdrop and for the back key. Without it only the content can close it. */
  onDismiss?: () => void;
  /** The back key does nothing, and only a touch on the backdrop calls `onDismiss`. */
  ignoreBackKey?: boolean;
  /** A touch on the backdrop does nothing, and only the back key calls `onDismiss`. */
  ignoreBackdrop?: boolean;
  /** Called once the dialog has faded out. Android does not report this. */
  onClosed?: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** A full-width sheet on the bottom edge, in place of a centred card. */
  sheet?: boolean;
  /** How far below its place the dialog starts when it glides in. */
  rise?: number;
  /** Content too tall for the window scrolls. Pass false if the content has a list of its own. */
  scroll?: boolean;
  backdropColor?: string;
  /** Styles the card itself: width, height, colour, corners. */
  style?: StyleProp<ViewStyle>;
  /** Arranges what lies in the card: padding, gap, alignment. */
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A white card on a dimmed backdrop, clear of the keyboard and under the toasts. Nearly all modals are built on
 * it. It belongs to its page: while a push message has led to another page, it is hidden.
 */
export function Dialog({
  visible: isAsked = false,
  onDismiss,
  ignoreBackKey,
  ignoreBackdrop,
  onClosed,
  label,
  sheet,
  rise = sheet ? SIZES.BASE * 8 : 0,
  scroll = true,
  backdropColor = `rgba(0, 0, 0, ${Theme.MODEL_OPACITY})`,
  style,
  contentStyle,
  children,
}: DialogProps) {
  const { top, bottom } = useSafeInsets();
  const isPageInView = useIsPageInView();
  const visible = isAsked && isPageInView;
  const opening = useOpeningCount(visible);
  const content = [styles.content, contentStyle];

  return (
    <Modal
      // A browser puts the modal that was mounted last on top, so we mount this one anew each time it opens.
      key={opening}
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      aria-label={label}
      onRequestClose={() => !ignoreBackKey && onDismiss?.()}
      onDismiss={onClosed}
    >
      <KeyboardAvoidingView
        {...direction.rootProps}
        behavior="padding"
        style={[styles.window, sheet && styles.windowOfSheet]}
      >
        <View
          testID="backdrop"
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => !ignoreBackdrop && onDismiss?.()}
        />
        <Entrance
          from={rise}
          onAccessibilityEscape={onDismiss}
          style={[
            styles.card,
            { marginTop: top + SIZES.BASE },
            sheet ? [styles.sheet, { paddingBottom: bottom }] : { marginBottom: bottom + SIZES.BASE },
            style,
          ]}
        >
          <RefreshedPage value={useId()}>
            {scroll ? (
              <ScrollArea bounces={false} contentContainerStyle={content}>
                {children}
              </ScrollArea>
            ) : (
              <View style={[styles.unscrolled, content]}>{children}</View>
            )}
          </RefreshedPage>
        </Entrance>
        {visible && <ToastHost inModal />}
      </KeyboardAvoidingView>
    </Modal>
  );
}

function useOpeningCount(visible: boolean) {
  const [seen, setSeen] = useState({ visible, count: 0 });
  if (seen.visible !== visible) setSeen({ visible, count: seen.count + Number(visible) });
  return seen.count;
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  windowOfSheet: { justifyContent: 'flex-end' },
  card: {
    flexShrink: 1,
    width: '90%',
    maxWidth: 480,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  sheet: { width: '100%', maxWidth: 640, borderBottomStartRadius: 0, borderBottomEndRadius: 0 },
  content: { padding: SIZES.BASE * 1.25 },
  unscrolled: { flexGrow: 1, flexShrink: 1 },
});
