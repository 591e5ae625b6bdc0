/*
 * Carries out a language choice: applies it, reports success and, where the layout has to turn,
 * forces the new direction and restarts the app after a short delay. An error at any of these
 * steps ends the work with a toast.
 */
import type { SagaIterator } from 'redux-saga';
import { call, delay, put } from 'redux-saga/effects';
import type { Handlers } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { applyLanguage } from '../state/applyLanguage';
import {
  CHANGE_LANGUAGE,
  changeLanguageActionSuccess,
  type changeLanguageAction,
} from '../state/languageActions';
import { needsRestart } from '../state/needsRestart';

const RESTART_DELAY_MS = 500;

function* changeLanguageWorker({ payload: { lang } }: ReturnType<typeof changeLanguageAction>): SagaIterator {
  try {
    // Comes first, so that a failure here skips the success action, the turn of the layout and the
    // restart.
    yield call(applyLanguage, lang);
    yield put(changeLanguageActionSuccess(lang));
    if (!needsRestart(lang)) return;
    // Arabic gives true and English false; the direction is set before the restart.
    direction.force(lang === 'ar');
    yield delay(RESTART_DELAY_MS);
    console.info('Restarting');
    device.restartApp();
  } catch (error) {
    console.warn('Register setting error:', error);
    showToast('error', error);
  }
}

export const language: Handlers = [{ types: [CHANGE_LANGUAGE], work: changeLanguageWorker }];
