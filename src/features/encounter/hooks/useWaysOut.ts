import { CommonActions, useNavigation, type NavigationState } from '@react-navigation/native';
import { isCall, isFloor, type Navigation, type RouteName } from '@/foundation/routes';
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

/** The ways out of a call. Each takes the call's page away, so that nobody comes back to a call that has ended. */
export function useWaysOut() {
  const navigation = useNavigation<Navigation>();

  const leadTo = (...pages: Page[]) =>
    homeStackOf(navigation).dispatch((state: NavigationState) => {
      const call = state.routes.findLastIndex(isCall);
      const floor = state.routes.slice(0, Math.max(call, 0)).findLastIndex(isFloor);
      const home = state.routes.find(({ name }) => name === 'Profile') ?? { name: 'Profile' };
      // A call that a push has led to lies over pages in use, and another push may have opened one over the call.
      const below = floor > 0 ? state.routes.slice(0, floor) : [home];
      const above = call > 0 ? state.routes.slice(call + 1) : [];
      const routes = [...below, ...pages, ...above];
      return CommonActions.reset({ ...state, index: routes.length - 1, routes });
    });

  return {
    /** To where the call was opened. */
    goBack: () => (navigation.getState().index > 0 ? navigation.goBack() : leadTo()),
    goHome: () => leadTo(),
    openDetails: (appointmentId: AppointmentId) =>
      leadTo({
        name: 'Appointments',
        params: { screen: 'AppointmentDetails', params: { appointmentId }, initial: false },
      }),
    openReview: (visit: { appointmentId: AppointmentId; doctorId: DoctorId }) =>
      leadTo({ name: 'Appointments' }, { name: 'Encounter-Review', params: visit }),
  };
}
