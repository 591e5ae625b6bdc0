import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, SIZES } from '@/foundation/theme';

export const AVATAR_SIZE = 32;

export const inkOf = (isOwn: boolean) => (isOwn ? COLORS.WHITE : COLORS.BLACK);

interface BubbleProps {
  isOwn: boolean;
  /** Without an avatar its place stays empty, so that the bubbles of a group line up. */
  avatar?: ReactNode;
  children: ReactNode;
}

/** The frame of a message: the user's own are on the end side, the other person's on the start side. */
export function Bubble({ isOwn, avatar, children }: BubbleProps) {
  const beside = <View style={styles.avatar}>{avatar}</View>;
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {!isOwn && beside}
      <View style={[styles.bubble, isOwn && styles.own]}>{children}</View>
      {isOwn && beside}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SIZES.BASE / 2,
    paddingHorizontal: SIZES.BASE * 0.75,
    marginTop: SIZES.BASE / 4,
  },
  ownRow: { justifyContent: 'flex-end' },
  avatar: { width: AVATAR_SIZE },
  bubble: {
    flexShrink: 1,
    maxWidth: '76%',
    gap: 2,
    paddingHorizontal: SIZES.BASE * 0.875,
    paddingVertical: SIZES.BASE / 2,
    borderRadius: 20,
    backgroundColor: COLORS.WHITE,
  },
  own: { backgroundColor: COLORS.PRIMARY },
});
