import { requestSlice } from '@/foundation/request';
import type { LangKey } from '@/records';
import { changeLanguageActionSuccess } from './languageActions';

/** The language last asked for. The one in force is `Translator.locale`. */
export const LanguageReducer = requestSlice([], {
  initial: { lang: 'ar' as LangKey },
  on: { [changeLanguageActionSuccess.type]: (_, { payload }: { payload: LangKey }) => ({ lang: payload }) },
});
