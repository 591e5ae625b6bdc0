import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteParams } from '@/foundation/routes';

/** For routing from outside a screen: pushes and links. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
