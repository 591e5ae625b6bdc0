import { ApiClient, Endpoints, withQuery } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { ResetPasswordRequest } from '@/records';

export const resetPassFinal = operation({
  type: 'RESET_PASS_FINAL',
  names: {
    success: 'RESET_PASS_FINAL_SUCCESSFUL',
    failure: 'RESET_PASS_FINAL_FAILED',
    toggle: 'RESET_PASS_FINAL_SUCCESS_AND_ERROR_TOGGLE',
  },
  field: 'pass_response',
  failureIn: 'payload',
  run: ({ data, key }: { data: ResetPasswordRequest; key: 'phoneNumber' }) =>
    ApiClient.postRequestDataWithoutTokenFP(
      withQuery(Endpoints.RESER_PASSWORD_FINISH_URL, { key }),
      JSON.stringify(data),
      true,
      true,
    ),
});

export const {
  request: resetPassFinalAction,
  success: resetPassFinalSuccessfulAction,
  failure: resetPassFinalFailedAction,
  toggle: resetPassFinalSuccessAndErrorToggleAction,
} = resetPassFinal;

const { types } = resetPassFinal;
const initial = {
  pass_response: null as unknown,
  pass_responseError: null as unknown,
  isLoading: false,
  pass_success: false,
  pass_error: false,
};

export const resetPassFinalReducer = requestSlice([], {
  initial,
  on: {
    [types.request]: () => ({ ...initial, isLoading: true }),
    [types.success]: (_, { payload }: { payload: unknown }) => ({
      ...initial,
      pass_success: true,
      pass_response: payload,
    }),
    [types.failure]: (_, { payload }: { payload: unknown }) => ({
      ...initial,
      pass_error: true,
      pass_responseError: payload,
    }),
    [types.toggle]: () => initial,
  },
});
