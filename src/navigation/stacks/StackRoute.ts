import type { HeaderProps } from '@/components/Header';
import type { TranslationKey } from '@/foundation/i18n';
import type { HeaderParams, RouteName, ScreenProps } from '@/foundation/routes';
import type { Role } from '@/records';
import type { FunctionComponent } from 'react';

export interface RouteHeader extends Omit<HeaderProps, 'navigation' | 'title'> {
  /** The route's parameter `headerTitle` wins over it. */
  title?: TranslationKey;
  /** Drawn only while the route's parameter `headerShown` is true. */
  onlyWhenAsked?: boolean;
  /** Lies over the top of the page instead of above it. */
  floating?: boolean;
}

interface RouteOptions {
  /** Without one the screen, or the stack inside it, draws its own. */
  header?: RouteHeader;
  /** The page's colour; `BODY` unless said. */
  page?: string;
  noSwipeBack?: boolean;
  /** Opens without animation. */
  still?: boolean;
  /** Registered for this role alone. */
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
