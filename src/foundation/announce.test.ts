/*
 * Checks that texts announced within one moment become a single queued announcement: the title
 * moves to the front although it came second.
 */
import { AccessibilityInfo } from 'react-native';
import { announce, announceTitle } from './announce';

test('a screen reader says a title before the texts that come up with it, and says a repeated text once', () => {
  jest.useFakeTimers();
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  announce('Dec 2026');
  announceTitle('Select Date');
  announce('Dec 2026');
  jest.runAllTimers();
  expect(say.mock.calls).toEqual([['Select Date\nDec 2026', { queue: true }]]);
});
