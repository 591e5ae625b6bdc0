import type { SagaIterator } from 'redux-saga';
import { takeEvery } from 'redux-saga/effects';
import { t } from '@/foundation/i18n';
import { handle, handleLatest, together } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import { addLabToCategory, labCatalogue } from '../state/labs';
import { brandNames, durations, frequencies, routes } from '../state/lookups';

/** Here and not in the form: a list is also asked for ahead, by a page that has no place for its failure. */
function* tellOfMissingLists(): SagaIterator {
  const failures = [brandNames, routes, frequencies, durations].map(({ types }) => types.failure);
  yield takeEvery(failures, () => showToast('error', t('Generic:error')));
}

export const cataloguesSaga = together(
  () => handleLatest(brandNames),
  () => handleLatest(routes),
  () => handleLatest(frequencies),
  () => handleLatest(durations),
  tellOfMissingLists,
  () => handleLatest(labCatalogue),
  () => handle(addLabToCategory, { changes: [labCatalogue] }),
);
