import type { HeaderProps } from '@/components/Header';
import type { TranslationKey } from '@/foundation/i18n';
import type { HeaderParams, RouteName, ScreenProps } from '@/foundation/routes';
import type { Role } from '@/records';
import type { FunctionComponent } from 'react';

export interface RouteHeader extends Omit<HeaderProps, 'navigation' | 'title'> {
  /** If the route has the parameter `headerTitle`, that shows instead. */
  title?: TranslationKey;
  /** Drawn only while the route's parameter `headerShown` is true. */
  onlyWhenAsked?: boolean;
  /** Lies over the top of the page instead of above it. */
  floating?: boolean;
}

interface RouteOptions {
  /** Without a header here, the screen or the stack inside it draws its own. */
  header?: RouteHeader;
  /** The page's colour, by default `COLORS.BODY`. */
  page?: string;
  noSwipeBack?: boolean;
  /** Opens without animation. */
  still?: boolean;
  /** Only users of this role have the route. */
  role?: Role;
  initialParams?: object;
}

/** `screen` is a function so that the screen's module runs when it is first shown, not with the table. */
type Built = {
  [Name in RouteName]: { name: Name; screen: () => FunctionComponent<ScreenProps<Name>> };
}[RouteName];

export type StackRoute = RouteOptions & Built;

export const isHeaderShown = ({ onlyWhenAsked }: RouteHeader, { headerShown }: HeaderParams = {}) =>
  !onlyWhenAsked || !!headerShown;

/** The usual header: a back arrow and a title. */
export const back = (title: TranslationKey, more?: RouteHeader): RouteHeader => ({
  title,
  back: true,
  ...more,
});
