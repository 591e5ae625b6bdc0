import { useWindowDimensions } from 'react-native';
import { useTextGrowth } from '@/components/useTextGrowth';

/** Whether nothing fits beside a name, as in a browser at 200 %, or in large text on a small phone. */
export function useIsOneColumn() {
  const growth = useTextGrowth();
  return useWindowDimensions().width < 170 + 105 * growth;
}
