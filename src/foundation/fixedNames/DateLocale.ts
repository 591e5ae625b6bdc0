import dayjs from 'dayjs';
import type { LangKey } from '@/records';
import { supportedLocales } from '../i18n/supportedLocales';

/** The date library's global locale. The app never sets it: Arabic dates name their locale on each call. */
export const DateLocale = {
  async init(language: LangKey) {
    await supportedLocales[language].loadDateLocale();
    dayjs.locale(language);
  },
  format: (date: Date, pattern?: string) => dayjs(date).format(pattern),
};
