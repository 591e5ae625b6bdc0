import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { localAction } from '@/foundation/request';
import type { Navigation } from '@/foundation/routes';
import type { LoginResponse, RegisterRequest, Role, SocialLoginRequest } from '@/records';
import type { Credentials } from '../state/authenticate';
import { changePassword } from '../state/changePassword';
import { changePhoneNumber, changePhoneNumberAction } from '../state/changePhoneNumber';
import { forgetPassword } from '../state/forgetPassword';
import * as types from '../state/LoginActionTypes';
import { preRegisterValidate } from '../state/preRegisterValidate';
import { resetPassFinal } from '../state/resetPassFinal';
import {
  logoutUser,
  logoutUserSuccess,
  setIsAppFirstTimeOpen,
  setIsLoggedInFalse,
  setIsLoggedInTrue,
  setUserRole,
  toggleBookIconAction,
} from '../state/sessionActions';
import { validateResetKey } from './operations';

export const accountsCreators = {
  logoutUser,
  logoutUserSuccess,
  setIsAppFirstTimeOpen,
  setIsLoggedInFalse,
  setIsLoggedInTrue,
  setUserRole,
  toggleBookIconAction,
  loginUser: (user: Credentials, navigation?: Navigation) => ({
    type: types.LOGIN_USER,
    payload: { user, navigation },
  }),
  loginSocial: (data: SocialLoginRequest, navigation?: Navigation) => ({
    type: types.LOGIN_SOCIAL,
    payload: { data, navigation },
  }),
  saveUser: (user: RegisterRequest, navigation?: Navigation) => ({
    type: types.SAVE_USER,
    payload: { user, navigation },
  }),
  loginSuccess: localAction<LoginResponse | void>(types.LOGIN_SUCCESS),
  loginSocialSuccess: localAction<unknown>(types.LOGIN_SOCIAL_SUCCESS),
  saveUserSuccess: localAction<unknown>(types.SAVE_USER_SUCCESS),
  apiError: localAction<unknown>(types.API_ERROR),
  toggleUserError: localAction(types.TOGGLE_USER_ERROR),
  toggleErrorSuccessAction: localAction(types.TOGGLE_ERROR_SUCCESS),
  ...creatorsOf('changePassword', changePassword, {
    toggle: 'changePasswordUpdateSuccessOrErrorToggleAction',
  }),
  changePhoneNumberAction,
  changePhoneNumberSuccessAction: (reply: object, userRole: Role) => ({
    ...changePhoneNumber.success(reply),
    userRole,
  }),
  ...creatorsOf('changePhoneNumber', changePhoneNumber, {
    request: null,
    success: null,
    toggle: 'changePhoneNumberUpdateSuccessOrErrorToggleAction',
  }),
};

/** Other people's code relies on these names too, but the store's `ActionCreators` leaves them out. */
export const accountsCreatorsApart = {
  ...creatorsOf('preRegisterValidate', preRegisterValidate),
  ...creatorsOf('resetPassFinal', resetPassFinal, {
    success: 'resetPassFinalSuccessfulAction',
    failure: 'resetPassFinalFailedAction',
    toggle: 'resetPassFinalSuccessAndErrorToggleAction',
  }),
  ...creatorsOf('validateResetKey', validateResetKey, {
    success: 'validateResetKeySuccessfulAction',
    toggle: 'validateResetKeySuccessErrorToggleAction',
  }),
  userForgetPassword: (user: { key: string; username: string }, history?: unknown) =>
    forgetPassword.request({ user, history }),
  userForgetPasswordSuccess: forgetPassword.success,
  userForgetPasswordError: forgetPassword.failure,
  userForgetPasswordToggle: forgetPassword.toggle,
};
