import { Linking } from 'react-native';
import { openDialer } from './openDialer';

test.each([
  ['+218 (21) 000-0005', 'tel:+218210000005'],
  ['**21*+218910000001#', 'tel:21218910000001'],
  ['0910000001?body=x', 'tel:0910000001'],
  ['none', undefined],
  ['+', undefined],
])('%p is dialled as %p', async (text, link) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  expect(await openDialer(text)).toBe(!!link);
  expect(openURL.mock.calls[0]?.[0]).toBe(link);
});
