import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { DismissKeyboard } from '../DismissKeyboard';
import { RefreshControl } from '../RefreshControl';

interface GlobalWrapperProps {
  children?: ReactNode;
  scroll?: boolean;
  /** With `scroll`: the page can be pulled to refresh. */
  isRefresh?: boolean;
  onRefresh?: () => void;
  padding?: number;
  style?: StyleProp<ViewStyle>;
  /** With `scroll`: for a form that scrolls to its first error. */
  scrollRef?: Ref<ScrollView>;
}

/** The frame of a page. The navigators around it already keep clear of notch and home indicator. */
export function GlobalWrapper({
  children,
  scroll,
  isRefresh,
  onRefresh,
  padding,
  style,
  scrollRef,
}: GlobalWrapperProps) {
  const spacing = [styles.spacing, style, padding !== undefined && { padding }];

  if (!scroll) {
    return (
      <DismissKeyboard>
        <View style={[styles.fixed, spacing]}>{children}</View>
      </DismissKeyboard>
    );
  }
  return (
    <ScrollView
      ref={scrollRef}
      contentContainerStyle={[styles.scrolling, spacing]}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      refreshControl={isRefresh ? <RefreshControl onRefresh={onRefresh} /> : undefined}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  spacing: { padding: SIZES.BASE },
  fixed: { flex: 1, minWidth: '100%' },
  scrolling: { flexGrow: 1 },
});
