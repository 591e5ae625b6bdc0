import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { answerWith, ApiClient, pathOf } from '@/foundation/api';
import { NO_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, onceOnly, type Made } from '@/foundation/request';
import type { GenericHealthRecord, PatientCondition, PatientHealthRecords, RecordKind } from '@/records';
import { filesOf } from './filesOf';
import { holdsAllOf } from './holdsAllOf';
import { attachFiles, replaceFiles } from './RecordFileUploader';
import { OWN_RECORDS_URL, readOwnRecords } from './recordLists';
import type { RecordSaveRequest, UnfinishedSave } from './types';

/** `olderIds` are the records that were there before, however alike they are. */
type NewRecord = Pick<RecordSaveRequest, 'data' | 'draft'> & { olderIds: number[] };
type Created = { record: { id: number }; madeBy: NewRecord };

const heldRecords = (state: {
  FetchPatientHealthRecordsReducer: { patientData: PatientHealthRecords | null };
}) => state.FetchPatientHealthRecordsReducer.patientData;

/** The record stands already when one of these steps fails. */
function* complete(madeId: number, steps: SagaIterator): SagaIterator {
  try {
    yield* steps;
  } catch (cause) {
    const { unreadableFile } = (cause ?? {}) as Partial<UnfinishedSave>;
    throw { inDoubt: true, madeId, unreadableFile } satisfies UnfinishedSave;
  }
}

/** The requests that add, change and delete the records of one kind. */
export function recordWrites<Kind extends RecordKind>(kind: Kind) {
  const base = OWN_RECORDS_URL[kind];
  const store = (data: object) => ApiClient.putRequestData(base, JSON.stringify(data));

  async function readBackAll() {
    const all = await readOwnRecords(kind);
    if (all === notSignedIn) throw NO_ANSWER;
    return all;
  }

  const createOnce = onceOnly({
    name: kind,
    async send(madeBy: NewRecord): Promise<Created> {
      const answer = await ApiClient.postRequestData(base, JSON.stringify(madeBy.data));
      return { record: answerWith<Created['record']>('id', answer), madeBy };
    },
    async readBack(tries) {
      // A record whose answer was lost has never had its files.
      const bare = (await readBackAll()).filter((record) => filesOf(record)?.length === 0);
      for (const { request: madeBy } of tries) {
        const record = bare.find(
          (each) => !madeBy.olderIds.includes(each.id) && holdsAllOf(each, madeBy.data),
        );
        if (record) return { record, madeBy };
      }
    },
  });

  function* create({ data, draft }: RecordSaveRequest): SagaIterator<Made<Created>> {
    const held: PatientHealthRecords | null = yield select(heldRecords);
    const request = { data, draft, olderIds: held?.[kind].map(({ id }) => id) ?? [] };
    const made: Made<Created> = yield call(createOnce.run, request);
    const isThisOne = (!!draft && made.madeBy.draft === draft) || holdsAllOf(made.madeBy.data, data);
    // What was found instead is another form's record: that doubt is settled, and this one is still to be made.
    return isThisOne ? made : yield call(createOnce.run, request);
  }

  /** The form may have changed since the earlier try, and some of that try's files may have arrived. */
  function* finish(id: number, { data, filesData }: RecordSaveRequest): SagaIterator {
    const all: Awaited<ReturnType<typeof readBackAll>> = yield call(readBackAll);
    const stored = all.find((record) => record.id === id);
    // An add does not say whose record it is, and an update must.
    const { patient, patientId } = (stored ?? {}) as GenericHealthRecord & PatientCondition;
    if (!holdsAllOf(stored, data)) yield call(store, { ...data, id, patient, patientId });
    if (!filesData) return;
    yield call(replaceFiles, base, id, []);
    yield call(attachFiles, base, id, filesData);
  }

  return {
    *add(request: RecordSaveRequest<Kind>): SagaIterator<{ id: number }> {
      const { madeId, filesData } = request;
      const { record, byEarlierTry }: Made<Pick<Created, 'record'>> =
        madeId === undefined ? yield call(create, request) : { record: { id: madeId }, byEarlierTry: true };
      if (byEarlierTry) yield call(complete, record.id, finish(record.id, request));
      else if (filesData) yield call(complete, record.id, attachFiles(base, record.id, filesData));
      return record;
    },

    *update({ data, filesData }: RecordSaveRequest<Kind> & { data: { id: number } }): SagaIterator {
      const answer: unknown = yield call(store, data);
      if (filesData) yield call(complete, data.id, replaceFiles(base, data.id, filesData));
      return answer;
    },

    /** The server expects the double slash. */
    remove: (id: number) => ApiClient.deleteRequest(`${base}/${pathOf(id)}`),
  };
}
