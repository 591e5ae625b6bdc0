/*
 * Renders the month list with windows on four days of one month and expects the number of each day
 * on the screen, including days far from the one it opens at.
 */
import { render, screen } from '@testing-library/react-native';
import { convertToUTC } from '@/foundation/format/dates';
import type { DoctorAvailability } from '@/records';
import { calendarEventsOf } from '../rules/calendarEvents';
import { MonthList } from './MonthList';

test('a month that fits on the screen shows all its days, wherever the list opens', () => {
  // The hours are local and then converted to UTC, so the days hold in any time zone. Month 4 is
  // May, as `Date` counts from 0.
  const windowOn = (day: number) => {
    const [startTime, endTime] = [9, 10].map((hour) => convertToUTC(new Date(2030, 4, day, hour)));
    return { availabilityId: day, startTime, endTime } as DoctorAvailability;
  };
  const events = calendarEventsOf({ doctorAvailabilities: [1, 9, 20, 25].map(windowOn) });
  render(<MonthList events={events} day="2030-05-01" onDayChange={jest.fn()} onOpen={jest.fn()} />);
  for (const day of ['01', '09', '20', '25']) expect(screen.getByText(day)).toBeOnTheScreen();
});
