import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RouteName, RouteParams } from './RouteParams';

export { allowedPage, type PageOpener } from './allowedPage';
export type { CalendarItem } from './CalendarItem';
export type { InstantPusherData } from './InstantPusherData';
export { isAskedFor } from './isAskedFor';
export { isCallPage, isFloor, isOnTop, lowestWayBack, markOnTop } from './isFloor';
export type { HeaderParams, RouteName, RouteParams } from './RouteParams';

export type Navigation = NativeStackNavigationProp<RouteParams>;
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;
