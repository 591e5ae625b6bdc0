import type { LangKey } from '@/records';
import { translationsAr } from './ar';
import { translationsEn } from './en';

export const supportedLocales = {
  en: { name: 'English', loadTables: () => translationsEn, loadDateLocale: async () => {} },
  ar: { name: 'عربي', loadTables: () => translationsAr, loadDateLocale: () => import('dayjs/locale/ar') },
};

export const isLangKey = (value: unknown): value is LangKey => value === 'en' || value === 'ar';
