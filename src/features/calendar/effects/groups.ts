/*
 * Puts the calendar's joined saga into a list of groups.
 */
import { doctorCalendarSaga } from './doctorCalendar';

export const calendarGroups = [doctorCalendarSaga];
