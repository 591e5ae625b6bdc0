import { correctClock, followClock, now } from './clock';

const HOUR = 3_600_000;
const serverTime = (offset: number) => new Date(Date.now() + offset).toUTCString();
const hoursOff = () => Math.round((now() - Date.now()) / HOUR);

beforeEach(() => void jest.useFakeTimers({ now: Date.UTC(2027, 0, 5, 10) }));
afterEach(() => void jest.useRealTimers());

test('the clock follows the server, tells its readers at once, and ignores a difference of seconds', () => {
  const reader = jest.fn();
  const stop = followClock(reader);

  for (const [header, tookMs, off, told] of [
    [serverTime(1000), 0, 0, 0],
    // The header was written early, and the answer took long to arrive.
    [serverTime(-20_000), 25_000, 0, 0],
    [serverTime(-HOUR), 0, -1, 1],
    [serverTime(-HOUR + 2000), 0, -1, 1],
    [null, 0, -1, 1],
    ['soon', 0, -1, 1],
    // The phone slept while the answer was on its way.
    [serverTime(-2 * HOUR), 2 * HOUR, -1, 1],
    [serverTime(0), 0, 0, 2],
  ] as const) {
    correctClock(header, tookMs);
    expect([hoursOff(), reader.mock.calls.length]).toEqual([off, told]);
  }

  jest.advanceTimersByTime(3000);
  expect(reader).toHaveBeenCalledTimes(5);
  stop();
  expect(jest.getTimerCount()).toBe(0);
});
