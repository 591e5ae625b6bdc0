import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { localAction, requestSlice, runAsStep, type Outcome } from '@/foundation/request';
import type { AppointmentId } from '@/records';
import { genericActions } from './recordActions';
import type { RecordFile, RecordSaveRequest } from './types';

/** Written during a booking. It is saved once the appointment exists. */
export interface HeldGenericHealthRecord {
  data: { name: string; appointment: { appointmentId: '' }; description: string; patient: object };
  filesData: RecordFile[];
}

export type GenericRecordRequest = RecordSaveRequest<'patientGenericHealthRecord'>;

export const holdRecord = localAction<HeldGenericHealthRecord>('HOLD_ADD_PATIENT_GENERIC_HEALTH_RECORDS');
export const forgetHeldRecord = localAction(
  'HOLD_PATIENT_GENERIC_HEALTH_RECORDS_ACTIONS_SUCCESS_OR_ERROR_TOGGLE',
);

export const HoldPatientGenericHealthRecordActionsReducer = requestSlice([], {
  initial: { holdPatientGenericHealthRecord: null as HeldGenericHealthRecord | null },
  on: {
    [holdRecord.type]: (_, { payload }: ReturnType<typeof holdRecord>) => ({
      holdPatientGenericHealthRecord: payload,
    }),
    [forgetHeldRecord.type]: () => ({ holdPatientGenericHealthRecord: null }),
  },
});

/** The add of a generic record, for a handler that waits for it. A failure is in its outcome, never thrown. */
export function* addPatientGenericHealthRecordSaga({
  payload,
}: {
  payload: GenericRecordRequest;
}): SagaIterator<Outcome<unknown>> {
  try {
    return { ok: true, data: yield call(() => runAsStep(genericActions.add, payload)) };
  } catch (failure) {
    return { ok: false, failure };
  }
}

export const heldRecordFor = (
  appointmentId: AppointmentId,
  { data, filesData }: HeldGenericHealthRecord,
): GenericRecordRequest => ({
  data: { ...data, appointment: { appointmentId } },
  filesData,
  // One appointment can get two records, which this tells apart.
  draftKey: `${data.name}: ${data.description}, for ${appointmentId}`,
});

/** Gives nothing when it is saved, and otherwise the request that tries again. */
export function* saveHeldRecord(
  payload: GenericRecordRequest,
): SagaIterator<GenericRecordRequest | undefined> {
  const outcome: Outcome<unknown> = yield call(addPatientGenericHealthRecordSaga, { payload });
  yield put(genericActions.add.toggle());
  return outcome.ok ? undefined : payload;
}
