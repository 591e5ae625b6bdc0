import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { doubt, isInDoubt, NO_ANSWER, objection, type ErrorRecord } from '../api/failure';
import { keepDraft, sentKeyOf, type Drafts } from '../forms/DraftsReducer';
import { t } from '../i18n';
import { holdsAllOf } from './holdsAllOf';
import type { Made } from './onceOnly';

/** What a form has sent last. The server may have made a record of it, whatever the phone has heard. */
interface Sent<Data> {
  data: Data;
  /** The records that were there before, however alike they are. */
  olderIds: number[];
  /** The record that was made of it, once that is known. */
  madeId?: number;
}

interface NewRecord<Data> extends Omit<Sent<Data>, 'madeId'> {
  /** The key of the form that sends it. */
  draftKey?: string;
}

interface Ways<Data, Stored> {
  /** Gives the record, where the caller needs it. */
  send: (data: Data) => Promise<unknown>;
  /** Those among which a record is looked for whose answer was lost. */
  readBack: () => Promise<Stored[]>;
  isMadeOf: (stored: Stored, data: Data) => boolean;
}

/**
 * Adds the record of a typed form, once. What an earlier try has made is found again, and is this record where the words
 * are the same. Otherwise the user is told: it stands in the list by now, and only the next press adds another one.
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
    // The form may have corrected it before the app was ended.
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
  yield* keep({ ...sent, madeId: made?.id });
  return made!;
}
