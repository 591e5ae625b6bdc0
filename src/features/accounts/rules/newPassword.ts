import { required } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';

/** A new password, typed twice. */
export interface NewPassword {
  password: string;
  confirmation: string;
}

export const noNewPassword: NewPassword = { password: '', confirmation: '' };

/** A sentence for the user, or "" when the length is right. Only a change of password has a `longest`. */
const lengthError = (password: string, longest = Infinity) =>
  password.length >= 8 && password.length <= longest ? '' : t('changePassword:enter8To20Ch');

/** The error of a new password at registration and recovery, or "" when all is well. */
export function newPasswordError({ password, confirmation }: NewPassword) {
  if (!password || !confirmation) return t('OnboardingWizard:required');
  return lengthError(password) || (password === confirmation ? '' : t('changePassword:passMustMatch'));
}

export interface PasswordChange extends NewPassword {
  oldPassword: string;
}

/** The old password may be longer than a change allows, so any length will do for it. */
export const passwordChangeErrors = ({ oldPassword, password, confirmation }: PasswordChange) => ({
  oldPassword: required(oldPassword),
  password:
    lengthError(password, 30) || (password === oldPassword ? t('changePassword:passShouldBeUnique') : ''),
  confirmation:
    lengthError(confirmation, 30) || (confirmation === password ? '' : t('changePassword:passMustMatch')),
});
