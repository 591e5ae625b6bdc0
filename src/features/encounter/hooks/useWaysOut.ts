import { CommonActions, useNavigation, type NavigationState } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/foundation/routes';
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
      const home = state.routes.find(({ name }) => name === 'Profile') ?? { name: 'Profile' };
      return CommonActions.reset({ ...state, index: pages.length, routes: [home, ...pages] });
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
