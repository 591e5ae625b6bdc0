import { outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import type { LangKey } from '@/records';
import { changePassword } from '../state/changePassword';
import { changePhoneNumber } from '../state/changePhoneNumber';
import { forgetPassword } from '../state/forgetPassword';
import { changeLanguageActionSuccess } from '../state/languageActions';
import * as types from '../state/LoginActionTypes';
import { preRegisterValidate } from '../state/preRegisterValidate';
import { resetPassFinal } from '../state/resetPassFinal';
import { validateResetKey } from './operations';

type Carrying<Value = unknown> = { payload: Value };
const noFirstFetch = { fetchFirstTime: false };

/** Arabic until a language has been chosen. The language in use is `Translator.locale`. */
export const LanguageReducer = requestSlice([], {
  initial: { lang: 'ar' as LangKey },
  on: { [changeLanguageActionSuccess.type]: (_, { payload }: Carrying<LangKey>) => ({ lang: payload }) },
});

/** What the last failed sign-in or registration threw, and whether it is still to be shown. */
export const LoginReducer = requestSlice([], {
  initial: { error: '' as unknown, isFirstTimeError: false },
  on: {
    [types.API_ERROR]: (_, { payload }: Carrying) => ({ error: payload, isFirstTimeError: true }),
    [types.TOGGLE_USER_ERROR]: () => ({ error: '', isFirstTimeError: false }),
    [types.TOGGLE_ERROR_SUCCESS]: () => ({ error: '' }),
  },
});

export const UserChangePasswordReducer = requestSlice([
  outcomeOf(changePassword, 'changePassword', noFirstFetch),
]);
export const UserChangePhoneNumberReducer = requestSlice([
  outcomeOf(changePhoneNumber, 'changePhoneNumber', noFirstFetch),
]);
export const PreRegisterValidateReducer = requestSlice([
  outcomeOf(preRegisterValidate, 'preRegisterValidate', noFirstFetch),
]);

const noForgetting = { forgetSuccessMsg: null as unknown, forgetError: null as unknown, success: false };
export const ForgetPassword = requestSlice([], {
  initial: { ...noForgetting, isLoading: false },
  on: {
    [forgetPassword.types.request]: () => ({ ...noForgetting, isLoading: true }),
    [forgetPassword.types.success]: (_, { payload }: Carrying) => ({
      forgetSuccessMsg: payload,
      success: true,
      isLoading: false,
    }),
    [forgetPassword.types.failure]: (_, { payload }: Carrying) => ({
      forgetError: payload,
      isLoading: false,
    }),
    [forgetPassword.types.toggle]: () => ({ ...noForgetting, isLoading: false }),
  },
});

const noKeyAnswer = { reset_response: null as unknown, responseError: null as unknown, reset_success: false };
const keySettled = { setLoading: false, reset_success: false, fetchFirstTime: false };
export const validateResetKeyReducer = requestSlice([], {
  initial: { ...noKeyAnswer, setLoading: false, error: false, fetchFirstTime: true },
  on: {
    [validateResetKey.types.request]: () => ({ ...noKeyAnswer, setLoading: true }),
    [validateResetKey.types.success]: (_, { payload }: Carrying) => ({
      ...keySettled,
      reset_success: true,
      reset_response: payload,
    }),
    [validateResetKey.types.failure]: (_, { payload }: Carrying) => ({
      ...keySettled,
      error: true,
      responseError: payload,
    }),
    [validateResetKey.types.toggle]: () => ({ ...keySettled, error: false }),
  },
});

const noReset = {
  pass_response: null as unknown,
  pass_responseError: null as unknown,
  isLoading: false,
  pass_success: false,
  pass_error: false,
};
export const resetPassFinalReducer = requestSlice([], {
  initial: noReset,
  on: {
    [resetPassFinal.types.request]: () => ({ ...noReset, isLoading: true }),
    [resetPassFinal.types.success]: (_, { payload }: Carrying) => ({
      ...noReset,
      pass_success: true,
      pass_response: payload,
    }),
    [resetPassFinal.types.failure]: (_, { payload }: Carrying) => ({
      ...noReset,
      pass_error: true,
      pass_responseError: payload,
    }),
    [resetPassFinal.types.toggle]: () => noReset,
  },
});
