import { useWindowDimensions } from 'react-native';

/** How much a box must grow with the text size that is set in the phone's system. It doubles at most. */
export const useTextGrowth = () => Math.min(Math.max(useWindowDimensions().fontScale, 1), 2);
