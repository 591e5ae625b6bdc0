import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '@/foundation/theme';
import { Icon, type IconName } from '../Icon';
import { Text } from '../Text';
import { initialsOf } from './initialsOf';

interface AvatarProps {
  /** First and last name, without a title. */
  name?: string | null;
  /** The address of the picture. */
  uri?: string | null;
  /** Shown in place of the initials when there is no name. */
  icon?: IconName;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const TINTS = [
  { ground: COLORS.TERNARY, ink: COLORS.SECONDARY },
  { ground: COLORS.SECONDARY, ink: COLORS.WHITE },
  { ground: COLORS.TESTING, ink: COLORS.TEXT_PRIMARY },
] as const;

/** A person keeps one tint wherever they appear. */
const tintOf = (initials: string) =>
  TINTS[[...initials].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % TINTS.length] ?? TINTS[0];

/** A person's picture, or initials until it has loaded. A screen reader skips both: the name stands beside them. */
export function Avatar({ name, uri, icon = 'user', size = 48, style }: AvatarProps) {
  const [brokenUri, setBrokenUri] = useState<string>();
  const initials = initialsOf(name ?? '');
  const { ground, ink } = tintOf(initials);
  return (
    <View
      aria-hidden
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: ground },
        style,
      ]}
    >
      {initials ? (
        <Text bold color={ink} allowFontScaling={false} style={{ fontSize: size * 0.36, paddingTop: 0 }}>
          {initials}
        </Text>
      ) : (
        <Icon name={icon} size={size / 2} color={ink} />
      )}
      {!!uri && uri !== brokenUri && (
        <Image source={{ uri }} onError={() => setBrokenUri(uri)} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
