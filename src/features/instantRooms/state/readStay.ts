import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { runAsStep } from '@/foundation/request';
import { logEvent } from '@/platform/analytics';
import type { InstantRoomChannel, PatientRoomStay } from '@/records';
import { patientData } from './patientData';
import { stayRecord } from './stayRecord';

/** The patient's record in a room as the server has it now, open or not. Throws when it cannot be read. */
export function* readStay(channel_name: InstantRoomChannel): SagaIterator<Partial<PatientRoomStay>> {
  let status = 'Join Room Failed';
  try {
    const record: Partial<PatientRoomStay> | null = yield call(() =>
      runAsStep(patientData, { data: { channel_name } }),
    );
    status = 'Join Room success';
    return stayRecord(channel_name, record);
  } finally {
    logEvent('Instant_Appointment', { type: 'Join Room', status });
  }
}
