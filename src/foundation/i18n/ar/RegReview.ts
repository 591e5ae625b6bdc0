import type { Translations } from '../en';

export const RegReview: Translations['RegReview'] = {
  male: 'ذكر',
  female: 'أنثى',
};
