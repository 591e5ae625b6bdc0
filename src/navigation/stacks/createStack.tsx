/*
 * Turns a route table into a navigator component, in two steps. The screens and their options are
 * made once, when the table is read; on render, the stack just picks those that the user's role
 * allows. What depends on the open page is therefore read later, from its parameters, by
 * `StackHeader` and the `layout` function. `returningRouter` decides what asking for a page does,
 * and `returnToTab` hears when a page is about to be removed, so that Back can lead to another
 * tab.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';
import { UnderHeader } from '@/components/GlobalWrapper/UnderHeader';
import { RefreshedPage } from '@/components/RefreshControl';
import type { HeaderParams } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { OnceSeen } from '../tabs/OnceSeen';
import { returningRouter } from './returningRouter';
import { returnToTab } from './returnToTab';
import { StackHeader } from './StackHeader';
import { isHeaderShown, type StackRoute } from './StackRoute';

function optionsOf(route: StackRoute): NativeStackNavigationOptions {
  // One colour goes to both the header and the page below it, so they join without a seam unless
  // the page sets `isWhite`.
  const { header, page = COLORS.BODY } = route;
  return {
    headerShown: !!header,
    header:
      header &&
      ((props) => (
        <OnceSeen>
          <StackHeader {...props} header={header} page={page} />
        </OnceSeen>
      )),
    headerTransparent: header?.floating,
    contentStyle: { backgroundColor: page },
    gestureEnabled: !route.noSwipeBack,
    animation: route.still ? 'none' : 'default',
  };
}

/** A plain header leaves room below itself. Below a floating or coloured one, the page must add the room. */
const isUnderHeader = ({ header }: StackRoute, params?: HeaderParams) =>
  !!header && !header.floating && !header.bgColor && isHeaderShown(header, params);

/** Makes a stack navigator from a table of routes. It opens with the first one. */
export function createStack(routes: StackRoute[]): FunctionComponent<object> {
  // Created once per table, outside `Stack`. Made during a render, the navigator would be a new
  // component each time, and React would throw away the open pages.
  const { Navigator, Screen } = createNativeStackNavigator();
  const screens = routes.map((route) => ({
    role: route.role,
    element: (
      <Screen
        key={route.name}
        name={route.name}
        // The table's type has already matched each screen with its route's parameters.
        getComponent={() => route.screen() as FunctionComponent}
        initialParams={route.initialParams}
        options={optionsOf(route)}
        layout={({ children, route: { key, params } }) => (
          <RefreshedPage value={key}>
            <UnderHeader value={isUnderHeader(route, params)}>
              <OnceSeen>{children}</OnceSeen>
            </UnderHeader>
          </RefreshedPage>
        )}
      />
    ),
  }));

  return function Stack() {
    // A change of role filters the table again: `ROLE_DOCTOR` drops the patients' routes and keeps
    // those without a role. With no role in the store, just the latter remain.
    const userRole = useAppSelector((state) => state.LoginReducer.userRole);
    return (
      <Navigator UNSTABLE_router={returningRouter} screenListeners={returnToTab}>
        {screens.filter(({ role }) => !role || role === userRole).map(({ element }) => element)}
      </Navigator>
    );
  };
}
