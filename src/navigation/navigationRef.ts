import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from '@/foundation/routes';

/** The navigators as seen from outside a screen. To go somewhere, take `openOnTop`. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
