import { AccessibilityInfo } from 'react-native';
import { announce, announceTitle } from './announce';

test('what comes up with a step is said with its title, and after it', () => {
  jest.useFakeTimers();
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  announce('Dec 2026');
  announceTitle('Select Date');
  announce('Dec 2026');
  jest.runAllTimers();
  expect(say.mock.calls).toEqual([['Select Date\nDec 2026', { queue: true }]]);
});
