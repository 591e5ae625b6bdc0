import { use, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { DismissKeyboard } from '../DismissKeyboard';
import { RefreshControl } from '../RefreshControl';
import { ScrollArea } from '../ScrollArea';
import { UnderHeader } from './UnderHeader';
import { useKeyboardShown } from './useKeyboardShown';

/** The footer is pinned only in a window at least so high. With text twice as large, it must be twice as high. */
const LEAST_HEIGHT_TO_PIN = 480;

interface GlobalWrapperProps {
  children?: ReactNode;
  scroll?: boolean;
  /** With `scroll`: called when the user pulls the page down to refresh it. `isRefresh={false}` turns that off. */
  onRefresh?: () => void;
  isRefresh?: boolean;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * With `scroll`: stays in view below the page where there is room, as a total and the main button must. Put no
   * field into it: the footer is mounted anew when the keyboard opens.
   */
  footer?: ReactNode;
}

/** The frame of a page. The navigators around it already keep clear of notch and home indicator. */
export function GlobalWrapper({
  children,
  scroll,
  onRefresh,
  isRefresh = !!onRefresh,
  padding,
  style,
  footer,
}: GlobalWrapperProps) {
  const window = useWindowDimensions();
  const isLow = window.height / window.fontScale < LEAST_HEIGHT_TO_PIN;
  // In a low window, or while the keyboard is open, a pinned footer would leave no room, so it scrolls with the page.
  const isPinned = !useKeyboardShown() && !isLow;
  const spacing = [
    styles.spacing,
    use(UnderHeader) && styles.underHeader,
    style,
    padding !== undefined && { padding },
  ];

  if (!scroll) {
    return (
      <DismissKeyboard>
        <View style={[styles.fixed, spacing]}>{children}</View>
      </DismissKeyboard>
    );
  }
  return (
    <>
      <ScrollArea
        contentContainerStyle={[styles.scrolling, spacing]}
        automaticallyAdjustKeyboardInsets
        refreshControl={isRefresh ? <RefreshControl onRefresh={onRefresh} /> : undefined}
      >
        {children}
        {!!footer && !isPinned && <View style={styles.footer}>{footer}</View>}
      </ScrollArea>
      {!!footer && isPinned && <View style={[styles.footer, styles.pinned]}>{footer}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  spacing: { padding: SIZES.BASE },
  underHeader: { paddingTop: 0 },
  fixed: { flex: 1, minWidth: '100%' },
  scrolling: { flexGrow: 1 },
  footer: { gap: SIZES.BASE * 0.75, paddingVertical: SIZES.BASE / 2 },
  pinned: { paddingHorizontal: SIZES.BASE },
});
