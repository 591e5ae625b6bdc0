import { useWindowDimensions } from 'react-native';

/** Below this height a menu's last row of full tiles would lie out of sight. */
const TALL_WINDOW = 800;

export const useIsLow = () => useWindowDimensions().height < TALL_WINDOW;
