/*
 * Repeats one set of placeholder children on a column of cards while a list is loading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';

interface SkeletonCardsProps {
  count: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** As many white cards as `count` says, each with the same shapes. */
export function SkeletonCards({ count, style, children }: SkeletonCardsProps) {
  // The cards are all alike and never change places, so the index will do as key. A `count` of 0
  // draws nothing.
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={[styles.card, style]}>
      {children}
    </View>
  ));
}

const styles = StyleSheet.create({
  card: { marginVertical: 10, borderRadius: 10, backgroundColor: COLORS.WHITE },
});
