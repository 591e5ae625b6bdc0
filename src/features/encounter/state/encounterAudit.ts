import type { Reducer } from 'redux';
import { localAction } from '@/foundation/request';

/** Takes any record that can be JSON. */
export const saveEncounterAuditHistoryAction = localAction<unknown>('SAVE_ENCOUNTER_AUDIT_HISTORY');

export const SaveEncounterAuditHistoryReducer: Reducer<object> = (state = {}, { type }) =>
  type === saveEncounterAuditHistoryAction.type ? {} : state;
