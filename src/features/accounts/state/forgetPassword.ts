import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';

interface ResetInitiation {
  user: { key: string; username: string };
  history?: unknown;
}

export const forgetPassword = operation({
  type: 'FORGET_PASSWORD',
  names: { toggle: 'FORGET_PASSWORD_TOGGLE' },
  field: 'forgetSuccessMsg',
  failureIn: 'payload',
  run: ({ user }: ResetInitiation) =>
    ApiClient.postRequestData(
      withQuery(Endpoints.RESER_PASSWORD_INIT_URL, { key: user.key }),
      user.username,
      true,
    ),
});

export const userForgetPassword = (user: ResetInitiation['user'], history?: unknown) =>
  forgetPassword.request({ user, history });
export const {
  success: userForgetPasswordSuccess,
  failure: userForgetPasswordError,
  toggle: userForgetPasswordToggle,
} = forgetPassword;

const { types } = forgetPassword;
const initial = {
  forgetSuccessMsg: null as unknown,
  forgetError: null as unknown,
  isLoading: false,
  success: false,
};

export const ForgetPassword = requestSlice([], {
  initial,
  on: {
    [types.request]: () => ({ ...initial, isLoading: true }),
    [types.success]: (_, { payload }: { payload: unknown }) => ({
      forgetSuccessMsg: payload,
      success: true,
      isLoading: false,
    }),
    [types.failure]: (_, { payload }: { payload: unknown }) => ({ forgetError: payload, isLoading: false }),
    [types.toggle]: () => initial,
  },
});
