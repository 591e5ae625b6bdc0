/*
 * Puts the two cards in a scrolling page and turns the route name they report into a navigation
 * call.
 */
import { GlobalWrapper } from '@/components/GlobalWrapper';
import type { ScreenProps } from '@/foundation/routes';
import { CalendarNavigator } from './CalendarNavigator';

export const CalendarNavigatorScreen = ({ navigation }: ScreenProps<'CalendarNavigator'>) => (
  <GlobalWrapper scroll>
    <CalendarNavigator onOpen={(route) => navigation.navigate(route)} />
  </GlobalWrapper>
);
