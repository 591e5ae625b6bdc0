/*
 * Wraps the markup of a named icon in a shared SVG frame and draws it at the given size and
 * colour, mirrored where the reading direction calls for it.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { VectorMarkup } from '@/platform/vector';
import { icons, type IconName } from './icons';

export type { IconName };

export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const FRAME =
  'viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"';
/**
 * Icons whose sides matter. One that is missing here keeps its left-to-right shape in a
 * right-to-left language.
 */
const POINTING: IconName[] = ['backArrow', 'chevronStart', 'chevronEnd', 'logout', 'send', 'starHalf'];
const mirrored = { transform: [{ scaleX: -1 }] };

/** A screen reader skips the icon: the control around it carries the label. */
export function Icon({ name, size = SIZES.ICON_MEDIUM, color = COLORS.PRIMARY, style }: IconProps) {
  // The caller's style comes last, so a transform in it replaces the mirroring instead of adding
  // to it.
  return (
    <View
      aria-hidden
      style={[{ width: size, height: size }, isRTL && POINTING.includes(name) && mirrored, style]}
    >
      <VectorMarkup markup={`<svg ${FRAME}>${icons[name]}</svg>`} width={size} height={size} color={color} />
    </View>
  );
}
