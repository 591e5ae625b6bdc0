import { useWindowDimensions } from 'react-native';

/** Nothing fits beside a name: in a browser at 200 %, or in large text on a small phone. */
export function useIsOneColumn() {
  const { width, fontScale } = useWindowDimensions();
  return width < 170 + 105 * Math.min(Math.max(fontScale, 1), 2);
}
