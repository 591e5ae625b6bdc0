import { COLORS } from '@/foundation/theme';

// In the order of their precedence: a later flag wins, and each wins over `color`.
const VARIANTS = [
  ['primary', COLORS.PRIMARY],
  ['secondary', COLORS.SECONDARY],
  ['ternary', COLORS.TERNARY],
  ['red', COLORS.RED],
  ['green', COLORS.FEEDBACK_POSITIVE],
  ['white', COLORS.WHITE],
] as const;

export interface VariantProps extends Partial<Record<(typeof VARIANTS)[number][0], boolean>> {
  /** A colour of your own, for a button with none of the flags above. */
  color?: string;
  outline?: boolean;
}

interface Variant {
  fill?: string;
  border?: string;
  /** Absent where the variant has no label colour of its own. */
  label?: string;
  spinner: string;
}

export function variantOf(props: VariantProps): Variant {
  const [name, flagged] = VARIANTS.filter(([flag]) => props[flag]).at(-1) ?? [];
  const color = flagged ?? props.color;
  if (props.outline) {
    return { border: name === 'white' ? COLORS.BLUE : color, label: flagged, spinner: color ?? COLORS.WHITE };
  }
  // A white label cannot be read on white or green.
  const label = name === 'white' || name === 'green' ? COLORS.TEXT_TERNARY : undefined;
  return { fill: color, label, spinner: label ?? COLORS.WHITE };
}
