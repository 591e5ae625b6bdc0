import { localAction } from '@/foundation/request';
import type { Navigation } from '@/foundation/routes';
import type { LoginResponse, RegisterRequest, Role, SocialLoginRequest } from '@/records';
import type { Credentials } from './authenticate';
import * as types from './LoginActionTypes';

export const loginUser = (user: Credentials, navigation?: Navigation) => ({
  type: types.LOGIN_USER,
  payload: { user, navigation },
});
export const loginSocial = (data: SocialLoginRequest, navigation?: Navigation) => ({
  type: types.LOGIN_SOCIAL,
  payload: { data, navigation },
});
export const saveUser = (user: RegisterRequest, navigation?: Navigation) => ({
  type: types.SAVE_USER,
  payload: { user, navigation },
});
export const logoutUser = (role?: Role | null, navigation?: Navigation) => ({
  type: types.LOGOUT_USER,
  payload: { role, navigation },
});
export const logoutUserSuccess = () => ({ type: types.LOGOUT_USER_SUCCESS, payload: {} });

export const loginSuccess = localAction<LoginResponse | void>(types.LOGIN_SUCCESS);
export const loginSocialSuccess = localAction<unknown>(types.LOGIN_SOCIAL_SUCCESS);
export const saveUserSuccess = localAction<unknown>(types.SAVE_USER_SUCCESS);
export const apiError = localAction<unknown>(types.API_ERROR);
export const toggleUserError = localAction(types.TOGGLE_USER_ERROR);
export const toggleErrorSuccessAction = localAction(types.TOGGLE_ERROR_SUCCESS);
export const setIsLoggedInTrue = localAction(types.SET_LOGGED_IN_TRUE);
export const setIsLoggedInFalse = localAction(types.SET_LOGGED_IN_FALSE);
export const setUserRole = localAction<Role | null>(types.SET_USER_ROLE);
export const setIsAppFirstTimeOpen = localAction<boolean>(types.SET_IS_APP_OPEN_FIRST_TIME);
export const toggleBookIconAction = localAction<boolean>(types.TOGGLE_BOOK_ICON);
