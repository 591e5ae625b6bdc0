import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import type { Doubt, Unanswered } from './DoubtsReducer';
import { foundOf, type Made, type OnceOnly } from './onceOnly';

/** A form's new record, as it is sent by a `onceOnly` that all forms of its kind share. */
interface NewRecord {
  /** Names the form, so that its next try goes on where this one stopped. */
  draft?: string;
  /** The records that were there before, however alike they are. */
  olderIds: number[];
}

export interface Created<Request> {
  record: { id: number };
  madeBy: Request;
}

const isOfForm = (draft: string | undefined, { draft: other }: NewRecord) => !!draft && other === draft;

/** For `readBack`: a record that one of these tries has made. `find` looks for that of one try. */
export function recordOf<Request extends NewRecord>(
  tries: Unanswered<Request>[],
  find: (madeBy: Request) => Created<Request>['record'] | undefined,
) {
  for (const each of tries) {
    const { request: madeBy } = each;
    const record = find(madeBy);
    if (!record) continue;
    const ofThatForm = tries.filter((other) => other === each || isOfForm(madeBy.draft, other.request));
    return foundOf<Created<Request>>({ record, madeBy }, each, ofThatForm);
  }
}

interface Forms<Request> {
  /** A form that was left and filled in again the same. */
  isRetyped: (madeBy: Request) => boolean;
  /** Gives the record of another form what was meant for it, such as its files. */
  completeOther: (made: Created<Request>) => SagaIterator;
}

/** What is found first can be of other forms. This record is then still to be made, or to be looked for. */
export function* makeRecord<Request extends NewRecord>(
  once: OnceOnly<Request, Created<Request>>,
  request: Request,
  { isRetyped, completeOther }: Forms<Request>,
): SagaIterator<Made<Created<Request>>> {
  let { olderIds } = request;
  let checkOnly = false;
  for (;;) {
    const made: Made<Created<Request>> = yield call(once.run, { ...request, olderIds, checkOnly });
    if (isOfForm(request.draft, made.madeBy) || isRetyped(made.madeBy)) return made;
    yield call(completeOther, made);
    olderIds = [...olderIds, made.record.id];
    const open: Doubt<Request> | undefined = yield select(once.doubtIn);
    checkOnly = !!open?.tries.some((each) => isOfForm(request.draft, each.request));
  }
}
