import { COLORS } from '@/foundation/theme';
import { mapStyle } from './mapStyle';
import type { PlaceMapProps } from './types';

/** Draws made-up streets around the true coordinates, so that it needs no outside service. */
export function PlaceMap({ latitude, longitude, label }: PlaceMapProps) {
  return (
    <svg
      role="img"
      aria-label={label}
      viewBox="0 0 339 194"
      preserveAspectRatio="xMidYMid slice"
      style={mapStyle}
    >
      <rect width="339" height="194" fill={COLORS.TESTING} />
      <path d="M0 0h96L0 74zM236 124h54v40h-54z" fill={COLORS.TERNARY} />
      <path
        d="M0 112h339M128 0v194M222 0v194M222 52h117M0 98L128 0M58 112v82M304 52v142"
        stroke={COLORS.WHITE}
        strokeWidth="10"
        fill="none"
      />
      <path d="M170 104c-12-15-18-24-18-33a18 18 0 0 1 36 0c0 9-6 18-18 33z" fill={COLORS.RED} />
      <circle cx="170" cy="71" r="6" fill={COLORS.WHITE} />
      <text
        x="175"
        y="140"
        textAnchor="middle"
        fontSize="12"
        fontFamily="sans-serif"
        direction="ltr"
        fill={COLORS.SECONDARY}
      >
        <tspan>{latitude}</tspan>
        <tspan x="175" dy="16">
          {longitude}
        </tspan>
      </text>
    </svg>
  );
}
