/*
 * Defines the action that carries an audit record and the handler that posts it to the server as
 * JSON.
 */
import { call } from 'redux-saga/effects';
import { ApiClient, Endpoints } from '@/foundation/api';
import { messageOf } from '@/foundation/api/failure';
import { localAction, type Handlers } from '@/foundation/request';

/** Takes any record that can be JSON. */
export const saveEncounterAuditHistoryAction = localAction<unknown>('SAVE_ENCOUNTER_AUDIT_HISTORY');

/**
 * A failed post is logged and swallowed here, so `work` ends normally and whoever dispatched the
 * record hears nothing of the failure.
 */
const send = (payload: unknown) =>
  ApiClient.postRequestData(Endpoints.SAVE_ENCOUNTER_AUDIT_HISTORY_URL, JSON.stringify(payload)).catch(
    (failure: unknown) => console.log('Encounter audit error:', messageOf(failure)),
  );

export const unusedEncounterHandlers: Handlers = [
  {
    types: [saveEncounterAuditHistoryAction.type],
    *work({ payload }) {
      yield call(send, payload);
    },
  },
];
