import { notSignedIn, readOperation, requestSlice } from '@/foundation/request';
import type { PatientHealthRecords, RecordKind } from '@/records';
import { OWN_RECORDS_URL, readOwnRecords } from './recordLists';

/** The signed-in patient's records of all kinds. They are read one after another, and if one read fails, all do. */
export const ownRecords = readOperation({
  type: 'FETCH_PATIENT_HEALTH_RECORD',
  field: 'patientData',
  about: () => '',
  async run() {
    const lists = [];
    for (const kind of Object.keys(OWN_RECORDS_URL) as RecordKind[]) {
      const list = await readOwnRecords(kind);
      if (list === notSignedIn) return notSignedIn;
      lists.push([kind, list]);
    }
    return Object.fromEntries(lists) as PatientHealthRecords;
  },
});

export const FetchPatientHealthRecordsReducer = requestSlice([ownRecords]);
