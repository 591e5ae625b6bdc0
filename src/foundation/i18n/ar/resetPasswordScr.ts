import type { Translations } from '../en';

export const resetPasswordScr: Translations['resetPasswordScr'] = {
  newPassword: 'كلمة المرور الجديدة',
  confirmPassword: 'تأكيد كلمة المرور',
  pleaseResetPassword: 'يرجى إعادة تعيين كلمة المرور',
};
