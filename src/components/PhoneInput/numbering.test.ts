/*
 * Checks how typed text becomes an international number, when the chosen country gives way to
 * another, and which digits are left to dial.
 */
import { nationalNumberOf, readPhone } from './numbering';

// The expected entry repeats the country and text of the input, so each row also proves that
// neither is changed.
test.each([
  ['LY', '910000001', '+218910000001'],
  ['LY', '091 000-0001', '+218910000001'],
  ['LY', '٠٩١٠٠٠٠٠٠١', '+218910000001'],
  ['LY', '\u202a+218 91 000 0001\u202c', '+218910000001'],
  ['IT', '02 1234 5678', '+390212345678'],
  ['LY', '91000000', ''],
  ['LY', 'call 910000001', ''],
  ['US', '910000001', ''],
  ['US', '212 555 0123', '+12125550123'],
  ['US', '416 555 0123', ''],
  ['CA', '416 555 0123', '+14165550123'],
  ['AX', '041 2345678', '+358412345678'],
  ['VA', '+39 312 345 6789', '+393123456789'],
  ['AX', '0412', ''],
])('typed for %s, "%s" gives the number "%s"', (country, text, international) => {
  expect(readPhone(country, text)).toEqual({ country, text, international });
});

// The leading plus decides the second row: without it, the same digits under US give no number in
// the table above.
test.each([
  ['LY', '+92 301 2345678', 'PK', '3012345678', '+923012345678'],
  ['US', '+1 416 555 0123', 'CA', '4165550123', '+14165550123'],
])(
  'typed for %s, the whole foreign number "%s" changes the country to its own',
  (chosen, typed, country, text, international) => {
    expect(readPhone(chosen, typed)).toEqual({ country, text, international });
  },
);

// The Italian row passes through +390212345678: cutting off +39 leaves 0212345678, and then the
// zero goes too.
test.each([
  ['LY', '٠٩١ ٠٠٠ ٠٠٠١', '910000001'],
  ['LY', '00218 91 000 0001', '910000001'],
  ['LY', '+218910000001', '910000001'],
  ['IT', '02 1234 5678', '212345678'],
  ['LY', '910', ''],
])('typed for %s, "%s" leaves "%s" to dial after the leading zero', (country, text, digits) => {
  expect(nationalNumberOf(country, text)).toBe(digits);
});
