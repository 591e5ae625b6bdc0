import { required } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';

/** A new password, typed twice. */
export interface NewPassword {
  password: string;
  confirmation: string;
}

export const noNewPassword: NewPassword = { password: '', confirmation: '' };

/** Like the next, it gives "" when all is well. */
const lengthError = (password: string, longest = Infinity) =>
  password.length >= 8 && password.length <= longest ? '' : t('changePassword:enter8To20Ch');

/** For a registration or a recovery. */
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
