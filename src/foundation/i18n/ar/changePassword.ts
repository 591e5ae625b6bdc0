import type { Translations } from '../en';

export const changePassword: Translations['changePassword'] = {
  passwordUpdated: 'تم تحديث كلمة المرور بنجاح',
  invalidOldPass: 'كلمة المرور القديمة غير صحيحة',
  enter8To20Ch: 'يجب أن تتكون كلمة المرور من 8 إلى 30 حرفًا',
  passShouldBeUnique: 'يجب أن تختلف كلمة المرور الجديدة عن القديمة',
  passMustMatch: 'يجب أن تتطابق كلمتا المرور',
  changedByEarlierTry: 'نجحت محاولتك السابقة: كلمة مرورك هي الكلمة الجديدة التي أدخلتها حينها.',
};
