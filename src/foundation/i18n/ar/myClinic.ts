import type { Translations } from '../en';

export const myClinic: Translations['myClinic'] = {
  shortcuts: 'الاختصارات',
  addShortcut: 'إضافة اختصار',
  pendingDoctor: 'بانتظار موافقة الطبيب',
  pendingClinic: 'بانتظار موافقة المصحة',
  declineDoctor: 'مرفوض من الطبيب',
  accept: 'مقبول',
  declineClinic: 'مرفوض من المصحة',
  apply: 'تقديم طلب',
};
