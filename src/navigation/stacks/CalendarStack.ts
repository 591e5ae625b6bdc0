import { AvailabilityScreen } from '@/features/calendar/screens/AvailabilityScreen';
import { CalendarNavigatorScreen } from '@/features/calendar/screens/CalendarNavigatorScreen';
import { DoctorCalendarScreen } from '@/features/calendar/screens/DoctorCalendarScreen';
import { ViewCalendarItemScreen } from '@/features/calendar/screens/ViewCalendarItemScreen';
import { createStack } from './createStack';
import { back } from './StackRoute';

export const CalendarStack = createStack([
  {
    name: 'CalendarNavigator',
    screen: () => CalendarNavigatorScreen,
    header: back('Calendar:calendar'),
  },
  { name: 'Calendar', screen: () => DoctorCalendarScreen },
  {
    name: 'ViewCalendarItemScreen',
    screen: () => ViewCalendarItemScreen,
    header: back('Calendar:addAvailability'),
  },
  {
    name: 'Availability',
    screen: () => AvailabilityScreen,
    header: back('Calendar:availability'),
  },
]);
