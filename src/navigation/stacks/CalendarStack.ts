import { createStack } from './createStack';
import { back } from './StackRoute';

export const CalendarStack = createStack([
  { name: 'CalendarNavigator', header: back('Calendar:calendar') },
  { name: 'Calendar' },
  { name: 'ViewCalendarItemScreen', header: back('Calendar:addAvailability') },
  { name: 'Availability', header: back('Calendar:availability') },
]);
