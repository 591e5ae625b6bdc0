import * as DoctorScreens from '../screens/DoctorScreens';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const CalendarStack = createStack([
  {
    name: 'CalendarNavigator',
    screen: () => DoctorScreens.CalendarNavigatorScreen,
    header: back('Calendar:calendar'),
  },
  { name: 'Calendar', screen: () => DoctorScreens.DoctorCalendarScreen },
  {
    name: 'ViewCalendarItemScreen',
    screen: () => DoctorScreens.ViewCalendarItemScreen,
    header: back('Calendar:addAvailability'),
  },
  {
    name: 'Availability',
    screen: () => DoctorScreens.AvailabilityScreen,
    header: back('Calendar:availability'),
  },
]);
