import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { t } from '@/foundation/i18n';
import { handle, handleLatest, type Handlers } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import { addLabToCategory, labCatalogue } from '../state/labs';
import { brandNames, durations, frequencies, routes } from '../state/lookups';

/**
 * Tells the doctor that a list of the prescription form could not be read. The form alone cannot do that: the
 * appointment's page loads one of them ahead, and has no place for an error.
 */
function* tellOfMissingList(): SagaIterator {
  yield call(showToast, 'error', t('Generic:error'));
}

export const catalogues: Handlers = [
  handleLatest(brandNames),
  handleLatest(routes),
  handleLatest(frequencies),
  handleLatest(durations),
  {
    types: [brandNames, routes, frequencies, durations].map(({ types }) => types.failure),
    work: tellOfMissingList,
  },
  handleLatest(labCatalogue),
  handle(addLabToCategory, { changes: [labCatalogue] }),
];
