import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';

export const validateResetKey = operation({
  type: 'VALIDATE_RESET_KEY',
  names: {
    success: 'VALIDATE_RESET_KEY_SUCCESSFUL',
    toggle: 'VALIDATE_RESET_KEY_SUCCESSFUL_AND_ERROR_TOGGLE',
  },
  field: 'reset_response',
  failureIn: 'payload',
  run: ({ data }: { data: { key: string; email: string } }) =>
    ApiClient.getRequestData(`${Endpoints.RESET_KEY_VALIDATION}/${pathOf(data.key, data.email)}/`),
});

export const {
  request: validateResetKeyAction,
  success: validateResetKeySuccessfulAction,
  failure: validateResetKeyErrorAction,
  toggle: validateResetKeySuccessErrorToggleAction,
} = validateResetKey;

const { types } = validateResetKey;
const noAnswer = { reset_response: null as unknown, responseError: null as unknown, reset_success: false };
const settled = { setLoading: false, reset_success: false, fetchFirstTime: false };

export const validateResetKeyReducer = requestSlice([], {
  initial: { ...noAnswer, setLoading: false, error: false, fetchFirstTime: true },
  on: {
    [types.request]: () => ({ ...noAnswer, setLoading: true }),
    [types.success]: (_, { payload }: { payload: unknown }) => ({
      ...settled,
      reset_success: true,
      reset_response: payload,
    }),
    [types.failure]: (_, { payload }: { payload: unknown }) => ({
      ...settled,
      error: true,
      responseError: payload,
    }),
    [types.toggle]: () => ({ ...settled, error: false }),
  },
});
