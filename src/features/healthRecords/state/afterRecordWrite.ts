import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { logEvent } from '@/platform/analytics';
import { ownRecords } from './ownRecords';
import { recordsOfAppointment } from './recordsOfAppointment';

type KindName = 'Conditions' | 'Labs' | 'Reports' | 'Procedures' | 'Medication' | 'Generic';

/** The follow-ups of every write of a record. */
export const afterRecordWrite = (type: KindName, action: 'Add' | 'Edit' | 'Delete') => ({
  changes: type === 'Generic' ? [recordsOfAppointment, ownRecords] : [ownRecords],
  *then(): SagaIterator {
    yield call(logEvent, 'healthRecords', { type, action });
  },
});
