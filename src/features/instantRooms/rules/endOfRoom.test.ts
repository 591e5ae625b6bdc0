import { getDetailedFullDayString } from '@/foundation/format/DateUtils';
import { endOfRoom } from './endOfRoom';

jest.useFakeTimers();

test.each([
  ['15:07', '15:30', 'Wednesday, May 6, 2026 3:30 PM'],
  ['15:07', '15:00', undefined],
  ['15:07', '15:07', undefined],
  ['23:40', '00:00', undefined],
  ['00:10', '23:30', 'Wednesday, May 6, 2026 11:30 PM'],
  ['15:07', undefined, undefined],
])('a room opened at %s until %s ends at: %s', (now, time, end) => {
  jest.setSystemTime(new Date(`2026-05-06T${now}:00`));
  const found = endOfRoom(time, Date.now());
  expect(found && getDetailedFullDayString(found)).toBe(end);
});
