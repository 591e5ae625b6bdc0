import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from '@/foundation/routes';

/** Lets code outside the screens reach the navigators. To open a page from there, call `openOnTop`. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
