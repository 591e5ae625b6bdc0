import type { Translations } from '../en';

export const reviewRegister: Translations['reviewRegister'] = {
  male: 'ذكر',
  female: 'أنثى',
  gender: 'الجنس',
};
