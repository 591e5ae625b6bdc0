import { required } from '@/foundation/forms/required';
import { t } from '@/foundation/i18n';

/** A new password, typed twice. */
export interface NewPassword {
  password: string;
  confirmation: string;
}

export const noNewPassword: NewPassword = { password: '', confirmation: '' };

/** The one rule for every new password. Like the next, it gives "" when all is well. */
const passwordLengthError = (password: string) =>
  password.length >= 8 && password.length <= 30 ? '' : t('changePassword:enter8To20Ch');

export function newPasswordError({ password, confirmation }: NewPassword) {
  if (!password || !confirmation) return t('OnboardingWizard:required');
  return (
    passwordLengthError(password) || (password === confirmation ? '' : t('changePassword:passMustMatch'))
  );
}

export interface PasswordChange extends NewPassword {
  oldPassword: string;
}

/** The old password may date from before the rule, so any length will do for it. */
export const passwordChangeErrors = ({ oldPassword, password, confirmation }: PasswordChange) => ({
  oldPassword: required(oldPassword),
  password:
    passwordLengthError(password) || (password === oldPassword ? t('changePassword:passShouldBeUnique') : ''),
  confirmation:
    passwordLengthError(confirmation) || (confirmation === password ? '' : t('changePassword:passMustMatch')),
});
