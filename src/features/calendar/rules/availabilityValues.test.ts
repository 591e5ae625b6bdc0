/*
 * Checks the rules for a new availability window: what is sent, where it can be opened, how long
 * it is, and how fees are converted and worded. The cases build on the form's default values,
 * moved to a fixed day, and on two currencies: dollars, and dinars at 4.85 to the dollar.
 */
import { convertToUTC } from '@/foundation/format/dates';
import type { Clinic } from '@/records';
import { defaultValues, ONLINE, placesFor, requestOf, spanOf } from './availabilityValues';
import { durationText } from './durationText';
import { DOLLARS, feeIn, feeTexts } from './fees';

const DINARS = { inDinars: true, perDollar: 4.85 };
const values = { ...defaultValues(Date.now()), date: '05-05-2030' };

test('an availability window is sent in UTC and in dollars, with the chosen options as texts', () => {
  expect(requestOf(values, DOLLARS)).toMatchObject({ recursive: 0, timeSlot: 30, clinic: null, fee: 10 });
  const chosen = {
    startTime: '00:30',
    endTime: '12:30',
    recursive: '2',
    timeSlot: '15',
    fee: 50,
    placeId: 7,
  } as const;
  // 50 dinars at 4.85 are 10.309 dollars, which are rounded to 10.3. Comparing JSON texts also
  // fixes the order of the keys and shows that '2' and '15' are not turned into numbers.
  expect(JSON.stringify(requestOf({ ...values, ...chosen }, DINARS))).toBe(
    JSON.stringify({
      doctorId: 0,
      startTime: convertToUTC(new Date(2030, 4, 5, 0, 30)),
      endTime: convertToUTC(new Date(2030, 4, 5, 12, 30)),
      recursive: '2',
      timeSlot: '15',
      clinic: { id: 7 },
      fee: 10.3,
      audioConsultation: false,
      videoConsultation: true,
      messageConsultation: true,
    }),
  );
});

test.each([
  ['an online doctor', 0, 'LY', [ONLINE]],
  ['a clinic doctor', 1, 'LY', [1]],
  ['a clinic doctor abroad', 1, 'TN', []],
  ['a doctor of both kinds', 2, 'LY', [ONLINE, 1]],
  ['a doctor of no known kind', null, 'TN', [ONLINE]],
])('%s (type %j, in %s) can open a window at the places %j', (_, type, country, ids) => {
  // Each clinic's id equals its status, so the ids that come back tell which statuses were let
  // through.
  const clinics = ([1, 2, 3, 12, 13] as const).map((doctorStatus): Clinic => ({
    id: doctorStatus,
    doctorStatus,
  }));
  expect(placesFor(type, country, clinics).map(({ id }) => id)).toEqual(ids);
});

// A commission of 20 percent on 50 leaves 50 - 10 = 40. A fee of zero is worded as free, but an
// unknown fee or commission gives a blank.
test.each([
  [50, 20, DINARS, '50.0 LYD ', '40.0 LYD '],
  [10, 0, DOLLARS, '$10.0', '$10.0'],
  [0, 20, DOLLARS, 'Free', 'Free'],
  [null, 20, DOLLARS, '', ''],
  [10, undefined, DOLLARS, '$10.0', ''],
])(
  'a doctor sees a fee of %s and his share after a commission of %s',
  (amount, commissionRate, currency, fee, share) => {
    expect(feeTexts(amount, commissionRate, currency)).toEqual({ fee, share });
  },
);

// In dinars the booking rate goes first, 10 × 6 = 60, and without one the current rate gives 10 ×
// 4.85 = 48.5. In dollars the booking rate is ignored.
test.each([
  [DINARS, 6, 60],
  [DINARS, null, 48.5],
  [DOLLARS, 6, 10],
])(
  'in the currency %j, a fee of $10 that was booked at a rate of %s is %s',
  (currency, currentUSDToLYDRate, amount) => {
    const appointmentGeneralMeta = { currencyUsedMeta: { currentUSDToLYDRate } };
    expect(feeIn(currency, { fee: 10, appointmentGeneralMeta })).toBe(amount);
  },
);

// The end "00:00" counts as the next midnight, 15 hours after nine, while 08:30 lies before the
// start and gives a blank.
test.each([
  ['11:30', '2h:30m'],
  ['08:30', ''],
  ['00:00', '15h:0m'],
])('the length of a window from nine to %s is shown as "%s"', (endTime, text) => {
  expect(durationText(spanOf({ ...values, endTime }))).toBe(text);
});
