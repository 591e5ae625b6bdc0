import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';
import { COLORS } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { returningRouter } from './returningRouter';
import { StackHeader } from './StackHeader';
import type { StackRoute } from './StackRoute';

function optionsOf(route: StackRoute): NativeStackNavigationOptions {
  const { header, page = COLORS.BODY } = route;
  return {
    headerShown: !!header,
    header: header && ((props) => <StackHeader {...props} header={header} page={page} />),
    headerTransparent: header?.floating,
    contentStyle: { backgroundColor: page },
    gestureEnabled: !route.noSwipeBack,
    animation: route.still ? 'none' : 'default',
  };
}

/** The stack of a table of routes; the first one shows first. */
export function createStack(routes: StackRoute[]): FunctionComponent<object> {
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
      />
    ),
  }));

  return function Stack() {
    const userRole = useAppSelector((state) => state.LoginReducer.userRole);
    return (
      <Navigator UNSTABLE_router={returningRouter}>
        {screens.filter(({ role }) => !role || role === userRole).map(({ element }) => element)}
      </Navigator>
    );
  };
}
