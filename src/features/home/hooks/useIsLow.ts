import { useWindowDimensions } from 'react-native';

/** In a lower window, the last row of a menu would lie out of sight unless its tiles are made lower. */
const TALL_WINDOW = 800;

export const useIsLow = () => useWindowDimensions().height < TALL_WINDOW;
