/*
 * Renders the calendar with an empty, finished reading and fake timers, then moves the clock past
 * midnight while it stays mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { t } from '@/foundation/i18n';
import { DoctorCalendar } from './DoctorCalendar';

test('an open calendar turns to the new month at midnight, in both views', () => {
  // Months count from zero, so 11 is December. Five minutes after 23:57 it is 00:02 on 1 January
  // 2031.
  jest.useFakeTimers({ now: new Date(2030, 11, 31, 23, 57) });
  const read = { data: {}, loading: false, failed: false, outdated: false, reload: jest.fn() };
  render(<DoctorCalendar calendarEvents={read} onBack={jest.fn()} onAdd={jest.fn()} onOpen={jest.fn()} />);
  screen.getByText('Dec 2030');
  act(() => jest.advanceTimersByTime(5 * 60_000));
  screen.getByText('Jan 2031');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('1');
  fireEvent.press(screen.getByText(t('Calendar:dailyView')));
  screen.getByText('Jan 2031');
  jest.useRealTimers();
});
