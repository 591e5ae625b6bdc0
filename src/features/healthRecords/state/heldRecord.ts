import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { localAction, requestSlice, runAsStep, type Outcome } from '@/foundation/request';
import type { AppointmentId } from '@/records';
import { genericActions } from './recordActions';
import type { RecordFile, RecordSaveRequest } from './types';

/** A health record that a patient writes while he books. It is saved once the appointment exists. */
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

/** Adds a generic record, for a handler that waits for the outcome. It never throws. */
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
  // Tells two records of one appointment apart, so that neither is taken for a repeat of the other.
  draftKey: `${data.name}: ${data.description}, for ${appointmentId}`,
});

/** Saves the record of a booking. If that fails, it returns the request, so that the user can send it again. */
export function* saveHeldRecord(
  payload: GenericRecordRequest,
): SagaIterator<GenericRecordRequest | undefined> {
  const outcome: Outcome<unknown> = yield call(addPatientGenericHealthRecordSaga, { payload });
  yield put(genericActions.add.toggle());
  return outcome.ok ? undefined : payload;
}
