import type { Translations } from '../en';

export const UpdateModal: Translations['UpdateModal'] = {
  update: 'حدّث التطبيق',
  updateMsg: 'أنت تستخدم نسخة قديمة. لتجربة أفضل نرجو منك تنزيل أحدث نسخة من فيريتا.',
  maybeLater: 'ربما لاحقًا',
  updateNow: 'حدّث التطبيق الآن',
};
