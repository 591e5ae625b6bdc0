import type { SagaIterator } from 'redux-saga';
import { call, delay, put } from 'redux-saga/effects';
import { setLocale, t } from '@/foundation/i18n';
import type { Handlers } from '@/foundation/request';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { showToast } from '@/foundation/toast/toastState';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import {
  CHANGE_LANGUAGE,
  changeLanguageActionSuccess,
  type changeLanguageAction,
} from '../state/languageActions';
import { needsRestart } from '../state/needsRestart';

const RESTART_DELAY_MS = 500;

function* changeLanguageWorker({ payload: { lang } }: ReturnType<typeof changeLanguageAction>): SagaIterator {
  try {
    // First, or a phone without space would show a page half in the new language, and the old one after a restart.
    if ((yield call(deviceStorage.get, 'lang')) !== lang) yield call(deviceStorage.set, 'lang', lang);
    yield call(setLocale, lang);
    yield put(changeLanguageActionSuccess(lang));
    if (!needsRestart(lang)) return;
    direction.force(lang === 'ar');
    yield delay(RESTART_DELAY_MS);
    console.info('Restarting');
    device.restartApp();
  } catch (error) {
    console.warn('Register setting error:', error);
    showToast('error', t('Generic:phoneFull'));
  }
}

export const language: Handlers = [{ types: [CHANGE_LANGUAGE], work: changeLanguageWorker }];
