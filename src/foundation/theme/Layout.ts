/*
 * Sorts the window by width: 375 is still small, and a tablet starts above 700.
 */
import { height, width } from './SIZES';

export const Layout = { window: { width, height }, isSmallDevice: width <= 375, isTablet: width > 700 };
