import { changePassword } from './changePassword';
import { changePhoneNumber } from './changePhoneNumber';

export const {
  request: changePasswordAction,
  success: changePasswordSuccessAction,
  failure: changePasswordErrorAction,
  toggle: changePasswordUpdateSuccessOrErrorToggleAction,
} = changePassword;

export const {
  success: changePhoneNumberSuccessAction,
  failure: changePhoneNumberErrorAction,
  toggle: changePhoneNumberUpdateSuccessOrErrorToggleAction,
} = changePhoneNumber;

export { changePhoneNumberAction } from './changePhoneNumber';
export * from './loginActions';
