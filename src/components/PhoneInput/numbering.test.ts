import { readPhone } from './numbering';

test.each([
  ['LY', '910000001', '+218910000001'],
  ['LY', '091 000-0001', '+218910000001'],
  ['LY', '٠٩١٠٠٠٠٠٠١', '+218910000001'],
  ['LY', '\u202a+218 91 000 0001\u202c', '+218910000001'],
  ['IT', '02 1234 5678', '+390212345678'],
  ['LY', '91000000', ''],
  ['LY', 'call 910000001', ''],
  ['US', '910000001', ''],
])('in %s, "%s" is the number "%s"', (country, text, international) => {
  expect(readPhone(country, text)).toEqual({ country, text, international });
});

test('a whole foreign number brings its own country', () => {
  expect(readPhone('LY', '+92 301 2345678')).toEqual({
    country: 'PK',
    text: '3012345678',
    international: '+923012345678',
  });
});
