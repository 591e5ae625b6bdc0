import type { Translations } from '../en';

export const Articles: Translations['Articles'] = {
  viewArticle: 'عرض المقال',
};
