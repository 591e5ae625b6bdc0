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
  confirmLeave: 'هل أنت متأكد أنك تريد مغادرة هذه المصحة؟ لن يتمكن المرضى بعدها من حجز أوقاتك فيها.',
};
