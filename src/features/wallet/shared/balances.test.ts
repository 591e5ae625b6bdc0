/*
 * Checks which credit covers a fee, at amounts where floating-point numbers and fractions of a
 * cent matter.
 */
import type { Profile } from '@/records';
import { balancesOf, coverOf } from './balances';

test.each([
  [0.8, 0.1, 0.7, { real: false, promotional: false, together: true }],
  [10, 9.999999999999998, 0, { real: true, promotional: false, together: true }],
  [10, 9.996, 0, { real: false, promotional: false, together: false }],
])(
  'a fee of %s is covered by a balance of %s and promotional credit of %s: %j',
  (fee, balance, promoBalance, cover) => {
    // The amounts must go through balancesOf first. It cuts 9.996 down to 9.99, while coverOf
    // alone would round it to 1000 cents and find it enough for 10.
    expect(coverOf(fee, balancesOf({ user: { balance, promoBalance } } as Profile))).toEqual(cover);
  },
);
