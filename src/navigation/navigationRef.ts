import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from '@/foundation/routes';

/** The navigators as seen from outside a screen. To open a page from there, call `openOnTop`. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
