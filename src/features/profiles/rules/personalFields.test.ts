/*
 * Pins down which edits of the personal form count as errors, and what is sent for the edits that
 * are made.
 */
import type { Profile } from '@/records';
import { personalChanges, personalErrors, type PersonalEdits } from './personalFields';

/**
 * A weight of 0 and a missing height are no errors while nobody edits them, as the first row
 * shows.
 */
const bare = { firstName: 'Karim', lastName: 'Trabelsi', weight: 0, height: null } as Profile;

// The second and third rows sit on the limits, the next two lie one beyond them. `1e2` and `0x99`
// would be 100 and 153 to `Number`, both valid heights, but only plain decimals are accepted.
test.each<[PersonalEdits, string[]]>([
  [{}, []],
  [{ weight: '30', height: '250' }, []],
  [{ weight: '180', height: '100' }, []],
  [{ weight: '29', height: '251' }, ['weight', 'height']],
  [{ weight: '181', height: '99' }, ['weight', 'height']],
  [{ weight: '', height: '1e2' }, ['weight', 'height']],
  [{ weight: '6o', height: '0x99' }, ['weight', 'height']],
  [{ firstName: 'كريم', lastName: ' Ali' }, ['firstName', 'lastName']],
  [{ bloodGroup: '', gender: '', dateOfBirth: '' }, ['bloodGroup', 'gender', 'dateOfBirth']],
  [{ biography: ' ', medicalLicenseNumber: '' }, ['medicalLicenseNumber', 'biography']],
])('the edits %j are wrong in the fields %j', (edits, wrong) => {
  // The names come out in the order of `personalFields`, so the expected lists must follow it too.
  const errors = Object.entries(personalErrors(bare, edits));
  expect(errors.filter(([, message]) => message).map(([name]) => name)).toEqual(wrong);
});

test('only edits are sent, and measures as numbers', () => {
  // The Arabic digits become 60.5. `toStrictEqual` would also fail if `lastName` were sent as
  // undefined.
  const edits = { firstName: 'Amal ', lastName: undefined, weight: '٦٠٫٥', height: ' 170' };
  expect(personalChanges(edits)).toStrictEqual({ firstName: 'Amal', weight: 60.5, height: 170 });
});
