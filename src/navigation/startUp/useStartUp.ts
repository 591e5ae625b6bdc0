import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeLanguageAction } from '@/features/accounts/state/languageActions';
import { setIsAppFirstTimeOpen } from '@/features/accounts/state/sessionActions';
import { restoreClock } from '@/foundation/clock';
import { isLangKey } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { isFirstOpen } from './firstOpen';
import { restoreSession } from './restoreSession';

const LANGUAGE_PATIENCE_MS = 5000;

/** Applies the stored language and session; nothing but a loader may show until it is `ready`. */
export function useStartUp() {
  const dispatch = useDispatch();
  const [languageReady, setLanguageReady] = useState(false);
  const [sessionChecked, setSessionChecked] = useState(false);
  const [showLangPage, setShowLangPage] = useState(false);

  useEffect(() => {
    async function applyLanguage() {
      const language = await deviceStorage.get('lang').catch(() => null);
      if (isLangKey(language)) dispatch(changeLanguageAction(language, true));
      else setShowLangPage(true);
      setLanguageReady(true);
    }

    const timer = setTimeout(() => setLanguageReady(true), LANGUAGE_PATIENCE_MS);
    isFirstOpen().then((first) => dispatch(setIsAppFirstTimeOpen(first)));
    applyLanguage();
    // The clock comes first, because it tells whether the session is over.
    restoreClock()
      .then(() => restoreSession(dispatch))
      .then(() => setSessionChecked(true));
    return () => clearTimeout(timer);
  }, [dispatch]);

  return { ready: languageReady && sessionChecked, showLangPage };
}
