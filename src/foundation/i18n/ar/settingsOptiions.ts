import type { Translations } from '../en';

export const settingsOptiions: Translations['settingsOptiions'] = {
  personalProfile: 'الملف الشخصي',
  professional: 'الملف المهني',
  accountSettings: 'إعدادات الحساب',
};
