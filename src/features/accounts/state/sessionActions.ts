import { t } from '@/foundation/i18n';
import { localAction } from '@/foundation/request';
import type { Navigation } from '@/foundation/routes';
import { alert } from '@/platform/alert';
import type { Role } from '@/records';
import * as types from './LoginActionTypes';

export const logoutUser = (role?: Role | null, navigation?: Navigation) => ({
  type: types.LOGOUT_USER,
  payload: { role, navigation },
});
/**
 * Signs out a user whose session has ended. It tells him so, and what he has typed is kept for his next sign-in.
 */
export function endSession() {
  alert('', t('Generic:sessionEnded'), [{ text: t('changePhone:ok') }]);
  return { ...logoutUser(), isForced: true };
}
export const logoutUserSuccess = () => ({ type: types.LOGOUT_USER_SUCCESS, payload: {} });

export const setIsLoggedInTrue = localAction(types.SET_LOGGED_IN_TRUE);
export const setIsLoggedInFalse = localAction(types.SET_LOGGED_IN_FALSE);
export const setUserRole = localAction<Role | null>(types.SET_USER_ROLE);
export const setIsAppFirstTimeOpen = localAction<boolean>(types.SET_IS_APP_OPEN_FIRST_TIME);
export const toggleBookIconAction = localAction<boolean>(types.TOGGLE_BOOK_ICON);
