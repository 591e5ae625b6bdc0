import type { BackendModule } from 'i18next';
import type { Translations } from './en';
import { isLangKey, supportedLocales } from './supportedLocales';

export const translationBackend: BackendModule = {
  type: 'backend',
  init() {},
  read(language, namespace, answer) {
    if (!isLangKey(language)) return answer(new Error(`No texts in "${language}"`), null);
    answer(null, supportedLocales[language].loadTables()[namespace as keyof Translations]);
  },
};
