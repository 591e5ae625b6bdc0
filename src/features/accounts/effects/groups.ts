/*
 * Gathers the account watchers into two lists, without starting them.
 */
import { watchChangeLanguage } from './changeLanguage';
import { watchChangePhoneNumber } from './changePhoneNumber';
import {
  watchChangePassword,
  watchForgetPassword,
  watchResetPassFinal,
  watchValidateResetKey,
} from './password';
import { watchPreRegisterValidate } from './preRegisterValidate';
import { watchSession } from './session';

/**
 * Kept apart from the other watchers: a language change has to finish even if the user signs out
 * during its restart delay.
 */
export const lastingAccountsGroups = [watchSession, watchChangeLanguage];

export const accountsGroups = [
  watchPreRegisterValidate,
  watchChangePassword,
  watchChangePhoneNumber,
  watchForgetPassword,
  watchValidateResetKey,
  watchResetPassFinal,
];
