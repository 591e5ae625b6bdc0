import type { Translations } from '../en';

export const tabs: Translations['tabs'] = {
  today: 'اليوم',
  upComing: 'القادمة',
  history: 'السابقة',
};
