import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { doubt, isInDoubt, NO_ANSWER, objection, type ErrorRecord } from '../api/failure';
import { keepDraft, sentOf, type Drafts } from '../forms/DraftsReducer';
import { t } from '../i18n';
import { keptDrafts } from '../storage/keptDrafts';
import { sessionOwner } from '../storage/sessionOwner';
import { holdsAllOf } from './holdsAllOf';

/** What a form has sent. The server may hold it, whatever the phone has heard. */
interface Sent<Data = object, Files = unknown> {
  data: Data;
  /** What goes out apart from it, once it is made. */
  files?: Files;
  /** For a new record: those that were there before, however alike they are. */
  olderIds?: number[];
}

interface Ways<Data, Files, Made> {
  /** Gives the record, where `complete` needs it. */
  send: (data: Data) => Promise<unknown>;
  /** Those among which a record is looked for whose answer was lost. */
  readBack: () => Promise<Made[]>;
  isMadeOf: (made: Made, data: Data) => boolean;
  /** Gives it its files. Of one that an earlier try has made, some may have arrived. */
  complete?: (made: Made, sent: Sent<Data, Files>, isEarlier: boolean) => SagaIterator | Promise<unknown>;
}

const draftsIn = ({ DraftsReducer }: { DraftsReducer: Drafts }) => DraftsReducer;

function* sentFrom(draft = ''): SagaIterator {
  return (yield select(draftsIn))[sentOf(draft)] ?? [];
}

/** Before it goes out: the app can be killed while it waits for the answer. */
function* keepSent(draft: string | undefined, sent: Sent[]): SagaIterator {
  if (!draft) return;
  yield put(keepDraft({ key: sentOf(draft), value: sent }));
  const owner: string | undefined = yield call(() => sessionOwner().catch(() => undefined));
  if (owner) yield call(keptDrafts.set, owner, yield select(draftsIn));
}

/**
 * For an update: the version over which `data` was typed. It is what the writer saw, unless the server holds what an
 * earlier try of the same form has sent.
 */
export function* versionUnder<Data extends object>(
  data: Data,
  { draft, was, isStored }: { draft?: string; was: Data; isStored: (sent: Data) => boolean },
): SagaIterator<Data> {
  const sent: Sent<Data>[] = yield call(sentFrom, draft);
  yield call(keepSent, draft, [{ data }, ...sent]);
  return sent.find((each) => isStored(each.data))?.data ?? was;
}

/**
 * Adds the record of a typed form, once. What an earlier try has made is found again, and is this record where the words
 * are the same. Otherwise the user is told: it stands in the list by now, and only the next press adds another one.
 */
export function* makeRecord<Data extends object, Files, Made extends { id: number }>(
  { draft, ...record }: Sent<Data, Files> & { draft?: string },
  { send, readBack, isMadeOf, complete }: Ways<Data, Files, Made>,
): SagaIterator<Made> {
  let sent: Sent<Data, Files>[] = yield call(sentFrom, draft);
  let found: { made: Made; by: Sent<Data, Files> } | undefined;

  async function look(failure: ErrorRecord) {
    const stored = await readBack().catch(() => Promise.reject({ ...failure, unchecked: true }));
    for (const by of sent) {
      const isIts = (each: Made) => by.olderIds?.includes(each.id) === false && isMadeOf(each, by.data);
      const made = stored.find(isIts);
      if (made) return { made, by };
    }
  }

  if (sent.length > 0) found = yield call(look, doubt(NO_ANSWER));
  if (!found) {
    const earlier = sent;
    sent = [record, ...earlier];
    yield call(keepSent, draft, sent);
    try {
      found = { made: yield call(send, record.data), by: record };
    } catch (failure) {
      if (isInDoubt(failure)) found = yield call(look, failure as ErrorRecord);
      else yield call(keepSent, draft, earlier);
      if (!found) throw failure;
    }
  }

  const { made, by } = found;
  if (holdsAllOf(by.data, record.data)) {
    yield call(() => complete?.(made, record, by !== record));
    return made;
  }
  const others = sent.filter((each) => each !== by);
  yield call(keepSent, draft, others);
  try {
    yield call(() => complete?.(made, by, true));
  } catch {
    // It is in the list, where its files can be attached.
  }
  throw objection(t('Generic:addedByEarlierTry'));
}
