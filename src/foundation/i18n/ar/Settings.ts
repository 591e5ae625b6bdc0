import type { Translations } from '../en';

export const Settings: Translations['Settings'] = {
  recommendedSettings: 'الإعدادات الموصى بها',
  impSettings: 'الإعدادات المهمة',
  notifications: 'الإشعارات',
  paymentSettings: 'إعدادات الدفع',
  alsoImpSettings: 'إعدادات مهمة أخرى',
  privacySettings: 'إعدادات الخصوصية',
  thirdImptSettings: 'إعدادات أخرى',
};
