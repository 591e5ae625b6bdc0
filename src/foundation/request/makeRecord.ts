import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { doubt, isInDoubt, NO_ANSWER, objection, type ErrorRecord } from '../api/failure';
import { keepDraft, sentKeyOf, type Drafts } from '../forms/DraftsReducer';
import { t } from '../i18n';
import { holdsAllOf } from './holdsAllOf';
import type { Made } from './onceOnly';

/** What a form has sent last. The server may have made a record of it even if no answer came. */
interface Sent<Data> {
  data: Data;
  /** The ids of the records that were there before. None of them is the new one, however alike they are. */
  olderIds: number[];
  /** The id of the record that the server has made of it, once we know it. */
  madeId?: number;
}

interface NewRecord<Data> extends Omit<Sent<Data>, 'madeId'> {
  /** The key of the form's draft. Without a key, the next try knows nothing of this one. */
  draftKey?: string;
}

interface Ways<Data, Stored> {
  /** Sends the data. Gives the new record, if the caller needs it. */
  send: (data: Data) => Promise<unknown>;
  /** Reads the stored records, to look for the new one among them when the answer was lost. */
  readBack: () => Promise<Stored[]>;
  isMadeOf: (stored: Stored, data: Data) => boolean;
}

/**
 * Adds the record of a typed form, and adds it only once. If an earlier try of the form has made a record after
 * all, we find it. Where it says the same as the form does now, it counts as this one, `byEarlierTry`. Otherwise
 * nothing is sent, and the user is told that the earlier one is in the list: only his next press adds another.
 */
export function* makeRecord<Data extends object, Stored extends { id: number }>(
  { draftKey, data, olderIds }: NewRecord<Data>,
  { send, readBack, isMadeOf }: Ways<Data, Stored>,
): SagaIterator<Made<Stored>> {
  function* keep(value?: Sent<Data>): SagaIterator {
    if (draftKey) yield put(keepDraft({ key: sentKeyOf(draftKey), value }));
  }

  async function find(sent: Sent<Data>, failure: ErrorRecord) {
    const stored = await readBack().catch(() => Promise.reject({ ...failure, unchecked: true }));
    return stored.find((each) =>
      sent.madeId === undefined
        ? !sent.olderIds.includes(each.id) && isMadeOf(each, sent.data)
        : each.id === sent.madeId,
    );
  }

  const earlier: Sent<Data> | undefined = yield select(
    ({ DraftsReducer }: { DraftsReducer: Drafts }) => draftKey && DraftsReducer[sentKeyOf(draftKey)],
  );
  const found: Stored | undefined = earlier && (yield call(find, earlier, doubt(NO_ANSWER)));
  if (earlier && found) {
    // A later save may have corrected the record, and `earlier` does not know it. So we compare both.
    if (holdsAllOf(earlier.data, data) || isMadeOf(found, data)) return { ...found, byEarlierTry: true };
    yield* keep();
    throw objection(t('Generic:addedByEarlierTry'));
  }

  const sent = { data, olderIds };
  yield* keep(sent);
  let made: Stored | undefined;
  try {
    made = yield call(send, data);
  } catch (failure) {
    if (isInDoubt(failure)) made = yield call(find, sent, failure as ErrorRecord);
    else yield* keep();
    if (!made) throw failure;
  }
  // Files that go out after the record can still fail. The next try must then find this record.
  yield* keep({ ...sent, madeId: made?.id });
  return made!;
}
