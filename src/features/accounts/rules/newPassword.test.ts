import { t } from '@/foundation/i18n';
import { newPasswordError, passwordChangeErrors } from './newPassword';

const LENGTH = t('changePassword:enter8To20Ch');
const MISMATCH = t('changePassword:passMustMatch');
const REQUIRED = t('OnboardingWizard:required');

test.each([
  [7, LENGTH, LENGTH],
  [8, '', ''],
  [30, '', ''],
  [40, '', LENGTH],
])(
  'a new password of %i characters gets the message "%s", and "%s" in the change form',
  (length, first, changed) => {
    const typed = { password: 'x'.repeat(length), confirmation: 'x'.repeat(length) };
    expect(newPasswordError(typed)).toBe(first);
    expect(passwordChangeErrors({ ...typed, oldPassword: 'old' }).password).toBe(changed);
  },
);

test.each([
  ['long enough', '', REQUIRED],
  ['long enough', 'long enough ', MISMATCH],
])('a new password "%s" that is confirmed as "%s" is refused', (password, confirmation, message) => {
  expect(newPasswordError({ password, confirmation })).toBe(message);
});

test.each([
  ['old', 'long enough', 'long enough', ['', '', '']],
  ['x'.repeat(40), 'long enough', 'long enough', ['', '', '']],
  ['', 'long enough', 'short', [REQUIRED, '', LENGTH]],
  ['long enough', 'long enough', 'another one', ['', t('changePassword:passShouldBeUnique'), MISMATCH]],
])(
  'a change from the password "%s" to "%s", typed again as "%s", gets its message at each field',
  (oldPassword, password, confirmation, messages) => {
    expect(Object.values(passwordChangeErrors({ oldPassword, password, confirmation }))).toEqual(messages);
  },
);
