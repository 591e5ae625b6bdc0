export const resetPasswordScr = {
  newPassword: 'New password',
  confirmPassword: 'Confirm password',
  pleaseResetPassword: 'Please reset your password',
};
