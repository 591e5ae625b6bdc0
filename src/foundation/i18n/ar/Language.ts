import type { Translations } from '../en';

export const Language: Translations['Language'] = {
  favouriteLanguage: 'يرجى اختيار لغتك المفضلة',
  chooseLang: 'اختر اللغة',
  arabic: 'العربية',
  or: 'أو',
};
