import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { runAsStep } from '@/foundation/request';
import { logEvent } from '@/platform/analytics';
import type { InstantRoomChannel, PatientRoomStay } from '@/records';
import { patientData } from './patientData';
import { stayRecord } from './stayRecord';

/** Asks the server for the patient's stay in a room, even one that has ended. Throws if the read fails. */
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
