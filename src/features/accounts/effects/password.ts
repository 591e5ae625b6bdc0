import { handle, handleLatest } from '@/foundation/request';
import { changePassword } from '../state/changePassword';
import { forgetPassword } from '../state/forgetPassword';
import { resetPassFinal } from '../state/resetPassFinal';
import { validateResetKey } from '../state/validateResetKey';

export const watchChangePassword = () => handle(changePassword);
export const watchForgetPassword = () => handle(forgetPassword);
export const watchValidateResetKey = () => handleLatest(validateResetKey);
export const watchResetPassFinal = () => handle(resetPassFinal);
