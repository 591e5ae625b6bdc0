import { ApiResponseClient, Endpoints, type ErrorRecord } from '@/foundation/api';
import { operation, requestSlice } from '@/foundation/request';
import type { ChangePasswordRequest } from '@/records';

export const changePassword = operation({
  type: 'CHANGE_PASSWORD',
  field: 'changePassword',
  first: false,
  run: (change: ChangePasswordRequest) =>
    ApiResponseClient.postRequest(Endpoints.CHANGE_PASSWORD_URL, change),
});

export const {
  request: changePasswordAction,
  success: changePasswordSuccessAction,
  failure: changePasswordErrorAction,
  toggle: changePasswordUpdateSuccessOrErrorToggleAction,
} = changePassword;

export const UserChangePasswordReducer = requestSlice([changePassword]);

/** Only the status tells it from a dead server or an ended session. */
export const isWrongOldPassword = (failure: unknown) =>
  (failure as ErrorRecord | null)?.response?.status === 400;
