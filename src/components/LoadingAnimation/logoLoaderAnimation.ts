import { COLORS } from '@/foundation/theme';

const stroke = `fill="none" stroke="${COLORS.SECONDARY}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"`;

/**
 * The parts of the logo on a square grid. `at` lists points of the animation, from 0 to 1; `opacity` and `rise`
 * say how each part looks there. They dim together and come back in turn: the V, the ring, then the dot drops
 * into place.
 */
export const logoLoaderAnimation = {
  duration: 2400,
  grid: 64,
  parts: [
    {
      shape: `<path d="M11 25.5 27.5 56.5 49.8 32.1" ${stroke}/>`,
      at: [0, 0.15, 0.3, 0.5, 1],
      opacity: [1, 1, 0.15, 1, 1],
      rise: [0, 0, 0, 0, 0],
    },
    {
      shape: `<circle cx="43.5" cy="26.3" r="8.5" ${stroke}/>`,
      at: [0, 0.15, 0.3, 0.45, 0.65, 1],
      opacity: [1, 1, 0, 0, 1, 1],
      rise: [0, 0, 0, 0, 0, 0],
    },
    {
      shape: `<circle cx="43.5" cy="6.8" r="4.6" fill="${COLORS.RED}"/>`,
      at: [0, 0.15, 0.3, 0.6, 0.72, 0.85, 1],
      opacity: [1, 1, 0, 0, 1, 1, 1],
      rise: [0, 0, 0, 8, 2, 0, 0],
    },
  ],
};
