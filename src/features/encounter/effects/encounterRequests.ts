/*
 * Connects the encounter's actions to the server: the two reads go through `handleLatest`, and
 * audit records are posted as they come.
 */
import { takeEvery } from 'redux-saga/effects';
import { ApiClient, Endpoints } from '@/foundation/api';
import { messageOf } from '@/foundation/api/failure';
import { handleLatest } from '@/foundation/request';
import { channelInfo } from '../state/channelInfo';
import { saveEncounterAuditHistoryAction } from '../state/encounterAudit';
import { encounterData } from '../state/encounterData';

export const watchGetChannelInfo = () => handleLatest(channelInfo);
export const watchFetchDataForEncounter = () => handleLatest(encounterData);

type Audit = ReturnType<typeof saveEncounterAuditHistoryAction>;

export function* watchSaveEncounterAuditHistory() {
  // With `takeEvery`, a second record does not cancel the first. The `catch` keeps a failed post
  // from ending the watcher, so later records are still sent.
  yield takeEvery(saveEncounterAuditHistoryAction.type, ({ payload }: Audit) =>
    ApiClient.postRequestData(Endpoints.SAVE_ENCOUNTER_AUDIT_HISTORY_URL, JSON.stringify(payload)).catch(
      (failure: unknown) => console.log('Encounter audit error:', messageOf(failure)),
    ),
  );
}
