import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { answerWith, ApiClient, pathOf, settled } from '@/foundation/api';
import { NO_ANSWER } from '@/foundation/api/failure';
import { editedIn, holdsAllOf, laidOver, makeRecord, notSignedIn, type Made } from '@/foundation/request';
import type { GenericHealthRecord, PatientCondition, PatientHealthRecords, RecordKind } from '@/records';
import { filesOf } from './filesOf';
import { broughtBy, filesNow, isSameFiles } from './filesNow';
import { attachFiles, isNew, replaceFiles } from './RecordFileUploader';
import { OWN_RECORDS_URL, readOwnRecords } from './recordLists';
import { RECORD_TEXTS, type RecordFile, type RecordSaveRequest, type UnfinishedSave } from './types';

const heldRecords = (state: {
  FetchPatientHealthRecordsReducer: { patientData: PatientHealthRecords | null };
}) => state.FetchPatientHealthRecordsReducer.patientData;

/** These members are not compared: they name the record and its files, whose addresses change at each read. */
const NOT_COMPARED = ['id', 'imageUrl', 'fileUrl'];

/** Whether `record` holds what was `sent`. Of a choice only the id counts: the text sent with it may be an old one. */
const isStoredAs = (record: object | undefined, sent: object) =>
  Object.entries(sent).every(([name, value]) => {
    if (NOT_COMPARED.includes(name)) return true;
    const { id } = (value ?? {}) as { id?: number };
    return holdsAllOf(record, { [name]: id === undefined ? value : { id } });
  });

const filesIn = (tried: RecordSaveRequest['tried'] = []) => tried.flatMap(({ filesData = [] }) => filesData);

/**
 * Runs the steps that follow once the record is stored. If one fails, the error says by
 * `madeId` that the record exists.
 */
function* complete<Result = void>(
  madeId: number,
  steps: SagaIterator<Result>,
  more?: Pick<UnfinishedSave, 'keepsRemoved'>,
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

  /**
   * Replaces a stored record. If the answer is lost, this has succeeded if the server's
   * record holds what was `edited`.
   */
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

  function* create({ data, draftKey }: RecordSaveRequest): SagaIterator<Made<{ id: number }>> {
    const held: PatientHealthRecords | null = yield select(heldRecords);
    const olderIds = held?.[kind].map(({ id }) => id) ?? [];
    return yield call(() =>
      makeRecord(
        { draftKey, data, olderIds },
        {
          send: async (sent) =>
            answerWith<{ id: number }>('id', await ApiClient.postRequestData(base, JSON.stringify(sent))),
          readBack: readBackAll,
          isMadeOf: isStoredAs,
        },
      ),
    );
  }

  /**
   * Completes a record that an earlier try has made. The form may have changed since, some of that try's files may
   * have arrived, and another phone may have attached its own. False if the record has been deleted meanwhile.
   */
  function* finish(id: number, { data, filesData, madeId, tried }: RecordSaveRequest): SagaIterator<boolean> {
    const stored: Awaited<ReturnType<typeof readBack>> = yield call(readBack, id);
    if (!stored) return false;
    // An update must name the patient, which the data of an add does not.
    const { patient, patientId } = stored as GenericHealthRecord & PatientCondition;
    // Only the page that made the record may correct it. A form that comes back after a restart is older
    // than corrections made in the list.
    if (madeId !== undefined && !isStoredAs(stored, data))
      yield call(store, id, { ...data, patient, patientId }, data);
    if (filesData) {
      const sentFiles = [...filesIn(tried), ...filesData];
      const brought: RecordFile[] = yield call(broughtBy, sentFiles, stored);
      const others = filesNow([], { opened: { id }, stored, brought });
      if (others) yield call(replaceFiles, base, id, others);
      yield call(attachFiles, base, id, filesData);
    }
    return true;
  }

  return {
    *add(request: RecordSaveRequest<Kind>): SagaIterator<{ id: number }> {
      const { madeId, filesData } = request;
      if (madeId !== undefined && (yield* complete(madeId, finish(madeId, request)))) return { id: madeId };
      const record: Made<{ id: number }> = yield call(create, request);
      const { id, byEarlierTry } = record;
      if (filesData)
        yield* complete<unknown>(id, byEarlierTry ? finish(id, request) : attachFiles(base, id, filesData));
      return record;
    },

    *update(request: RecordSaveRequest<Kind> & { data: { id: number } }): SagaIterator {
      const { data, opened, was, filesData, tried = [] } = request;
      if (!opened || !was) {
        const answer: unknown = yield call(store, data.id, data, data);
        if (filesData) yield call(complete, data.id, replaceFiles(base, data.id, filesData));
        return answer;
      }
      const stored: Awaited<ReturnType<typeof readBack>> = yield call(readBack, data.id);
      // If the record is as an earlier try of this form has sent it, nobody else has changed it.
      const before = tried.find((earlier) => isStoredAs(stored, earlier.data))?.data ?? was;
      const newest = laidOver(data, { opened: before, record: opened, stored, texts: RECORD_TEXTS });
      const brought: RecordFile[] = yield call(broughtBy, filesIn(tried), stored);
      const files = filesData && filesNow(filesData, { opened, stored, brought });
      const answer: unknown = yield call(store, data.id, newest, editedIn(data, before));
      if (files && !isSameFiles(files, filesOf(stored)))
        yield call(complete, data.id, replaceFiles(base, data.id, files), {
          keepsRemoved: !files.some(isNew),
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
