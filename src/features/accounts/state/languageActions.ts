import { localAction } from '@/foundation/request';
import type { Navigation } from '@/foundation/routes';
import type { LangKey } from '@/records';

export const CHANGE_LANGUAGE = 'CHANGE_LANGUAGE';

/** Applies and stores the language, and restarts the app when that turns the layout round. */
export const changeLanguageAction = (lang: LangKey, isDefault = true, navigation?: Navigation | null) => ({
  type: CHANGE_LANGUAGE,
  payload: { lang, isDefault, navigation },
});
export const changeLanguageActionSuccess = localAction<LangKey>('CHANGE_LANGUAGE_SUCCESS');
