export { LanguageReducer } from './LanguageReducer';
export { LoginReducer } from './LoginReducer';
export { UserChangePasswordReducer } from './changePassword';
export { UserChangePhoneNumberReducer } from './changePhoneNumber';
export { ForgetPassword } from './forgetPassword';
export { PreRegisterValidateReducer } from './preRegisterValidate';
export { resetPassFinalReducer } from './resetPassFinal';
export { validateResetKeyReducer } from './validateResetKey';
