import type { Translations } from '../en';

export const searchScreen: Translations['searchScreen'] = {
  lookingFor: 'عمّ تبحث؟',
  didntFind: 'لم نعثر على',
  inOurStore: 'في متجرنا',
  seeMoreProducts: 'عرض المزيد من المنتجات',
  dailyDeals: 'عروض اليوم',
};
