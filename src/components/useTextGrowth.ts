import { useWindowDimensions } from 'react-native';

/** How much larger than usual texts are drawn: at most twice, whatever the phone's system is set to. */
export const useTextGrowth = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), 2);
