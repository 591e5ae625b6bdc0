import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select } from 'redux-saga/effects';
import { now } from '../clock';
import { doubt, isInDoubt, NO_ANSWER, UNREADABLE_ANSWER, type ErrorRecord } from '../api/failure';
import { keptDoubts } from '../storage/keptDoubts';
import { setDoubt, type Doubt, type Doubts, type Unanswered } from './DoubtsReducer';
import { PATIENCE_MS } from './inTime';
import type { About } from './readOperation';

const FOUND_OF = Symbol('found of');

interface FoundOf {
  /** The try that made it. */
  by: Unanswered<unknown>;
  /** All tries for the same thing, which need no answer any more. The others stay open. */
  settled: Unanswered<unknown>[];
}

/** For a `readBack` that finds something while tries for several things are open: says which try made it. */
export const foundOf = <Data extends object>(
  made: Data,
  by: Unanswered<unknown>,
  settled: Unanswered<unknown>[],
): Data => ({ ...made, [FOUND_OF]: { by, settled } satisfies FoundOf });

interface Declaration<Request, Data> {
  /** Two writes with the same name would share their doubts. */
  name: string;
  /** What a request is about, such as an appointment. A doubt about one does not hold up a write about another. */
  about?: (request: NoInfer<Request>) => About;
  /**
   * For money: the doubt is kept in the keychain, and outlasts a restart of the app and a sign-out. So is the
   * request, as JSON: it must never hold a password.
   */
  lasting?: boolean;
  /**
   * For requests with something that the server takes only once, such as a card's token: tells whether two
   * requests have the same one. If so, the second can be sent at once, whatever became of the first. A
   * request with a new one goes out even if we cannot look for the earlier tries, which are then forgotten.
   * So ask the user first.
   */
  isSame?: (one: NoInfer<Request>, other: NoInfer<Request>) => boolean;
  /**
   * Adds to the request what `readBack` will need, such as how many like payments there were before.
   * If it throws, nothing is sent.
   */
  prepare?: (request: Request) => Promise<NoInfer<Request>>;
  send: (request: Request) => Promise<Data>;
  /**
   * Looks on the server for what one of these tries has made. Gives undefined if none went through, and throws if
   * it cannot tell. If tries for different things can be open, it marks what it has found by `foundOf`. `refused`
   * is the request that the server has just refused, perhaps because an earlier try had gone through.
   */
  readBack: (
    tries: Unanswered<NoInfer<Request>>[],
    refused?: NoInfer<Request>,
  ) => Promise<NoInfer<Data> | undefined>;
  /**
   * True if `readBack` looks at a state that others can change too, such as whether a fee is paid. It is then
   * also asked after a refusal, since another phone may have been faster.
   */
  readsState?: boolean;
}

/** With `checkOnly` nothing is sent: we only look on the server for the earlier tries. */
export type Try<Request> = Request & { checkOnly?: boolean };

/**
 * With `byEarlierTry` it had been done before, by an earlier try or another phone, and this request changed
 * nothing. Tell the user, since he may have asked for something else this time.
 */
export type Made<Data> = Data & { byEarlierTry?: true };

export interface OnceOnly<Request, Data> {
  run: (request: Try<Request>) => SagaIterator<Made<Data>>;
  doubtIn: (state: { DoubtsReducer: Doubts }, about?: About) => Doubt<Request> | undefined;
  /** All unanswered tries of this write, whatever they are about. */
  triesIn: (state: { DoubtsReducer: Doubts }) => Unanswered<Request>[];
  /** Forgets the unanswered tries. They may still go through, and the caller must deal with that. */
  forget: (about?: About) => SagaIterator;
}

/**
 * A write that must not happen twice, such as a payment. If no clear answer comes, we look on the server whether
 * it has happened: at once, and again before another try, since a slow server may have acted in the meantime.
 */
export function onceOnly<Request extends object, Data extends object>(
  declaration: Declaration<Request, Data>,
): OnceOnly<Request, Data> {
  const { name, lasting, isSame, prepare, send, readBack, readsState } = declaration;
  const keyOf = (about: About = '') => `${name} ${about}`;
  const doubtIn: OnceOnly<Request, Data>['doubtIn'] = (state, about) =>
    state.DoubtsReducer[keyOf(about)] as Doubt<Request> | undefined;
  const triesIn: OnceOnly<Request, Data>['triesIn'] = ({ DoubtsReducer: held }) =>
    Object.entries(held).flatMap(([key, open]) =>
      key.startsWith(keyOf()) ? ((open as Doubt<Request> | undefined)?.tries ?? []) : [],
    );

  function* run(request: Try<Request>): SagaIterator<Made<Data>> {
    const about = declaration.about?.(request);
    const key = keyOf(about);
    const held: Doubt<Request> | undefined = yield select(doubtIn, about);
    let tries = held?.tries ?? [];
    let found: FoundOf | undefined;
    let ownTry: Unanswered<Request> | undefined;
    const mark = (status: Doubt['status']) => put(setDoubt({ key, doubt: { status, tries } }));
    const unknown = (failure: ErrorRecord): ErrorRecord => ({ ...failure, inDoubt: true, unchecked: true });

    function* keep(open?: Doubt): SagaIterator {
      if (lasting) yield call(keptDoubts.set, key, open);
    }

    function* conclude(status?: 'notDone' | 'unknown'): SagaIterator {
      const left = status && { status, tries };
      yield call(keep, left);
      yield put(setDoubt({ key, doubt: left }));
    }

    function* findMade(failure: ErrorRecord, refused?: Request): SagaIterator<Data | undefined> {
      let made: Data | undefined;
      try {
        made = yield call(readBack, tries, refused);
      } catch {
        yield call(conclude, 'unknown');
        throw unknown(failure);
      }
      if (!made) return undefined;
      const { [FOUND_OF]: foundTries, ...data } = made as Data & { [FOUND_OF]?: FoundOf };
      found = foundTries;
      tries = foundTries ? tries.filter((each) => !foundTries.settled.includes(each)) : [];
      yield call(conclude, tries.length > 0 ? 'unknown' : undefined);
      return data as Data;
    }

    /** Looks for what an earlier try has made. With `isSame`, a new request goes out even if we cannot look. */
    function* findEarlier(): SagaIterator<Data | undefined> {
      const look = call(findMade, doubt(NO_ANSWER));
      if (!isSame) return yield look;
      if (tries.some((earlier) => isSame(earlier.request, request))) return undefined;
      try {
        const { made } = yield race({ made: look, late: delay(PATIENCE_MS) });
        return made;
      } catch {
        yield mark('sending');
      }
    }

    // Another screen's try is still on its way.
    if (held?.status === 'sending' || held?.status === 'checking') throw unknown(doubt(UNREADABLE_ANSWER));

    // This comes first, because the next steps can be slow, and a second tap must not start another run.
    yield mark(request.checkOnly ? 'checking' : 'sending');
    let failure = doubt(UNREADABLE_ANSWER);
    if (!request.checkOnly) {
      const earlier: Data | undefined = tries.length > 0 ? yield call(findEarlier) : undefined;
      if (earlier) return { ...earlier, byEarlierTry: true };
      let complete: Request = request;
      try {
        if (prepare) complete = yield call(prepare, request);
      } catch (nothingSent) {
        yield call(conclude, tries.length > 0 ? 'notDone' : undefined);
        throw nothingSent;
      }
      ownTry = { request: complete, sentAt: now() };
      const withThisOne = [...tries.filter((each) => !isSame || isSame(each.request, complete)), ownTry];
      // We keep the try before it goes out, since the app can be killed while it waits for the answer.
      yield call(keep, { status: 'unknown', tries: withThisOne });
      try {
        const made: Data = yield call(send, complete);
        yield call(conclude);
        return made;
      } catch (thrown) {
        // An `Error` does not come from the server. Our own code may have failed over an answer that meant yes.
        failure = thrown instanceof Error ? doubt(UNREADABLE_ANSWER) : (thrown as ErrorRecord);
        if (isInDoubt(failure)) tries = withThisOne;
      }
    }
    if (tries.length === 0) {
      const standing: Data | undefined =
        readsState && ownTry ? yield call(() => readBack([ownTry!]).catch(() => undefined)) : undefined;
      yield call(conclude);
      if (standing) return { ...standing, byEarlierTry: true };
      throw failure;
    }

    // We look after a refusal, too: its reason may be an earlier try that has just gone through.
    const made: Data | undefined = yield isInDoubt(failure)
      ? call(findMade, failure)
      : call(findMade, doubt(NO_ANSWER), ownTry?.request);
    const isOwn = found ? found.by === ownTry : isInDoubt(failure);
    if (made) return isOwn && !request.checkOnly ? made : { ...made, byEarlierTry: true };
    yield call(conclude, 'notDone');
    throw failure;
  }

  function* forget(about?: About): SagaIterator {
    const key = keyOf(about);
    if (lasting) yield call(keptDoubts.set, key);
    yield put(setDoubt({ key }));
  }

  return { run, doubtIn, triesIn, forget };
}
