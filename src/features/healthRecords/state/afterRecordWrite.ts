import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { logEvent } from '@/platform/analytics';
import { ownRecords } from './ownRecords';
import { recordsOfAppointment } from './recordsOfAppointment';

type KindName = 'Conditions' | 'Labs' | 'Reports' | 'Procedures' | 'Medication' | 'Generic';

/** What follows when a record was added, edited or deleted: which lists are read again, and what is logged. */
export const afterRecordWrite = (type: KindName, action: 'Add' | 'Edit' | 'Delete') => ({
  changes: type === 'Generic' ? [recordsOfAppointment, ownRecords] : [ownRecords],
  *then(): SagaIterator {
    yield call(logEvent, 'healthRecords', { type, action });
  },
});
