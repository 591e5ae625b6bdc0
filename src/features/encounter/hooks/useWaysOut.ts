import {
  CommonActions,
  useNavigation,
  useRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { isAskedFor, isFloor, isOnTop, type Navigation, type RouteName } from '@/foundation/routes';
import type { AppointmentId, DoctorId } from '@/records';

interface Page {
  name: RouteName;
  params?: object;
}

/** The stack of the home tab, in which the appointments have a stack of their own. */
function homeStackOf(navigation: Navigation): Navigation {
  const isHome = (navigation.getState().routeNames as RouteName[]).includes('Profile');
  const parent = navigation.getParent<Navigation>();
  return isHome || !parent ? navigation : homeStackOf(parent);
}

type State = NavigationState | PartialState<NavigationState>;

/** Whether this is the page with that key, or a stack that holds it. */
const holds = (page: { key?: string; state?: State }, key: string): boolean =>
  page.key === key || !!page.state?.routes.some((inner) => holds(inner, key));

/** The ways out of a call. Each takes the call's page away, so that nobody comes back to a call that has ended. */
export function useWaysOut(appointmentId: AppointmentId) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();

  const leadTo = (...pages: Page[]) =>
    homeStackOf(navigation).dispatch((state: NavigationState) => {
      const place = state.routes.findIndex((page) => holds(page, key));
      const upToCall = state.routes.slice(0, place + 1);
      const floor = upToCall.findLastIndex((page, other) => (other < place ? isFloor(page) : isOnTop(page)));
      const home = state.routes.find(({ name }) => name === 'Profile') ?? { name: 'Profile' };
      // We keep the pages below and above the call: a notification may have opened the call over pages in
      // use, and a later one may have opened a page over the call.
      const below = floor > 0 ? state.routes.slice(0, floor) : [home];
      const isLeft = (page: { name: string; params?: object }) =>
        isAskedFor(page, { name: 'Encounter', params: { appointmentId } });
      const above = place > 0 ? state.routes.slice(place + 1) : [];
      const routes = [...below.filter((page) => !isLeft(page)), ...pages, ...above];
      return CommonActions.reset({ ...state, index: routes.length - 1, routes });
    });

  return {
    /** Leads back to where the call was opened. */
    goBack: () => (navigation.getState().index > 0 ? navigation.goBack() : leadTo()),
    goHome: () => leadTo(),
    openDetails: () =>
      leadTo({
        name: 'Appointments',
        params: { screen: 'AppointmentDetails', params: { appointmentId }, initial: false },
      }),
    openReview: (doctorId: DoctorId) =>
      leadTo({ name: 'Appointments' }, { name: 'Encounter-Review', params: { appointmentId, doctorId } }),
  };
}
