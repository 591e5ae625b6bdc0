import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { answerWith, ApiClient, pathOf, settled } from '@/foundation/api';
import { NO_ANSWER } from '@/foundation/api/failure';
import { t } from '@/foundation/i18n';
import {
  editedIn,
  holdsAllOf,
  laidOver,
  makeRecord,
  notSignedIn,
  onceOnly,
  recordOf,
  type Created,
  type Made,
} from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { GenericHealthRecord, PatientCondition, PatientHealthRecords, RecordKind } from '@/records';
import { filesOf } from './filesOf';
import { broughtBy, filesNow, haveArrived, isSameFiles } from './filesNow';
import { attachFiles, isNew, replaceFiles } from './RecordFileUploader';
import { OWN_RECORDS_URL, readOwnRecords } from './recordLists';
import { RECORD_TEXTS, type RecordFile, type RecordSaveRequest, type UnfinishedSave } from './types';

type NewRecord = Pick<RecordSaveRequest, 'data' | 'draft' | 'filesData'> & { olderIds: number[] };

const heldRecords = (state: {
  FetchPatientHealthRecordsReducer: { patientData: PatientHealthRecords | null };
}) => state.FetchPatientHealthRecordsReducer.patientData;

/** These say which record it is and what files it has, not what was written. */
const NOT_WRITTEN = ['id', 'imageUrl', 'fileUrl'];

/** A choice is known by its id: the text that goes out beside it may be that of the one before. */
const isStoredAs = (record: object | undefined, sent: object) =>
  Object.entries(sent).every(([name, value]) => {
    if (NOT_WRITTEN.includes(name)) return true;
    const { id } = (value ?? {}) as { id?: number };
    return holdsAllOf(record, { [name]: id === undefined ? value : { id } });
  });

/** The record stands already when one of these steps fails. */
function* complete<Result = void>(
  madeId: number,
  steps: SagaIterator<Result>,
  more?: Pick<UnfinishedSave, 'keepsRemoved' | 'sentData' | 'sentFiles'>,
): SagaIterator<Result> {
  try {
    return yield* steps;
  } catch (cause) {
    const { unreadableFile } = (cause ?? {}) as Partial<UnfinishedSave>;
    throw { inDoubt: true, madeId, unreadableFile, ...more } satisfies UnfinishedSave;
  }
}

/** The requests that add, change and delete the records of one kind. */
export function recordWrites<Kind extends RecordKind>(kind: Kind) {
  const base = OWN_RECORDS_URL[kind];

  async function readBackAll() {
    const all = await readOwnRecords(kind);
    if (all === notSignedIn) throw NO_ANSWER;
    return all;
  }
  const readBack = async (id: number) => (await readBackAll()).find((record) => record.id === id);

  /** Where the answer is lost, the record is there once it says what was edited. Addresses change at each read. */
  const store = (id: number, data: object, edited: object) =>
    settled(
      ApiClient.putRequestData(base, JSON.stringify({ ...data, id })).then((answer) =>
        answerWith<{ id: number }>('id', answer),
      ),
      async () => {
        const record = await readBack(id);
        return isStoredAs(record, edited) ? record : undefined;
      },
    );

  const createOnce = onceOnly({
    name: kind,
    lasting: 'as typed',
    stepsFollow: true,
    async send(madeBy: NewRecord): Promise<Created<NewRecord>> {
      const answer = await ApiClient.postRequestData(base, JSON.stringify(madeBy.data));
      return { record: answerWith<{ id: number }>('id', answer), madeBy };
    },
    async readBack(tries) {
      // A record whose answer was lost has never had its files.
      const bare = (await readBackAll()).filter((record) => filesOf(record)?.length === 0);
      return recordOf(tries, ({ data, olderIds }) =>
        bare.find(({ id, ...rest }) => !olderIds.includes(id) && isStoredAs(rest, data)),
      );
    },
  });

  /** Of a form that was left: its record gets the files that were picked for it, and not those of the next form. */
  function* completeOther({ record, madeBy }: Created<NewRecord>): SagaIterator {
    try {
      if (madeBy.filesData) yield call(attachFiles, base, record.id, madeBy.filesData);
    } catch {
      showToast('warning', t('healthRecords:savedWithoutFiles'));
    }
  }

  function* create({ data, draft, filesData }: RecordSaveRequest): SagaIterator<Made<Created<NewRecord>>> {
    const held: PatientHealthRecords | null = yield select(heldRecords);
    const olderIds = held?.[kind].map(({ id }) => id) ?? [];
    const isRetyped = (madeBy: NewRecord) =>
      holdsAllOf(madeBy.data, data) && isSameFiles(madeBy.filesData, filesData);
    return yield call(() =>
      makeRecord(createOnce, { data, draft, filesData, olderIds }, { isRetyped, completeOther }),
    );
  }

  /**
   * The form may have changed since the earlier try, some of that try's files may have arrived, and another phone may
   * have attached its own. False where the record has been deleted since.
   */
  function* finish(
    id: number,
    { data, filesData }: RecordSaveRequest,
    sentFiles: RecordFile[],
  ): SagaIterator<boolean> {
    const stored: Awaited<ReturnType<typeof readBack>> = yield call(readBack, id);
    if (!stored) return false;
    // An add does not say whose record it is, and an update must.
    const { patient, patientId } = stored as GenericHealthRecord & PatientCondition;
    if (!isStoredAs(stored, data)) yield call(store, id, { ...data, patient, patientId }, data);
    if (filesData) {
      const brought: RecordFile[] = yield call(broughtBy, sentFiles, stored);
      const others = filesNow([], { opened: { id }, stored, brought });
      yield call(replaceFiles, base, id, others ?? []);
      yield call(attachFiles, base, id, filesData);
    }
    return true;
  }

  /** Another phone that saves the record at the same time may have a file deleted which has just arrived. */
  function* replaceAndCheck(id: number, files: RecordFile[]): SagaIterator {
    yield* replaceFiles(base, id, files);
    if (!files.some(isNew)) return;
    const record: Awaited<ReturnType<typeof readBack>> = yield call(() =>
      readBack(id).catch(() => undefined),
    );
    const stored = record && filesOf(record);
    if (stored && !haveArrived(files, stored)) throw new Error('A file was deleted elsewhere');
  }

  return {
    *add(request: RecordSaveRequest<Kind>): SagaIterator<{ id: number }> {
      const { madeId, filesData, unfinished } = request;
      const sentFiles = [...(unfinished?.sentFiles ?? []), ...(filesData ?? [])];
      const goOn = (id: number) => complete(id, finish(id, request, sentFiles), { sentFiles });
      let record = { id: madeId! };
      if (madeId === undefined || !(yield* goOn(madeId))) {
        const made: Made<Created<NewRecord>> = yield call(create, request);
        ({ record } = made);
        if (made.byEarlierTry) yield* goOn(record.id);
        else if (filesData)
          yield call(complete, record.id, attachFiles(base, record.id, filesData), { sentFiles });
      }
      yield call(createOnce.finish);
      return record;
    },

    *update(request: RecordSaveRequest<Kind> & { data: { id: number } }): SagaIterator {
      const { data, opened, was, filesData, unfinished = {} } = request;
      const { sentFiles, sentData = was } = unfinished;
      if (!opened || !sentData) {
        const answer: unknown = yield call(store, data.id, data, data);
        if (filesData) yield call(complete, data.id, replaceAndCheck(data.id, filesData));
        return answer;
      }
      const stored: Awaited<ReturnType<typeof readBack>> = yield call(readBack, data.id);
      const newest = laidOver(data, { opened: sentData, record: opened, stored, texts: RECORD_TEXTS });
      const brought: RecordFile[] = yield call(broughtBy, sentFiles, stored);
      const files = filesData && filesNow(filesData, { opened, stored, brought });
      const answer: unknown = yield call(store, data.id, newest, editedIn(data, sentData));
      if (files && !isSameFiles(files, filesOf(stored)))
        yield call(complete, data.id, replaceAndCheck(data.id, files), {
          keepsRemoved: !files.some(isNew),
          sentData: data,
          sentFiles: files,
        });
      return answer;
    },

    /** The server expects the double slash. */
    remove: (id: number) =>
      settled(ApiClient.deleteRequest(`${base}/${pathOf(id)}`) as Promise<unknown>, async () =>
        (await readBack(id)) ? undefined : true,
      ),
  };
}
