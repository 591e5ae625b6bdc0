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
  by: Unanswered<unknown>;
  settled: Unanswered<unknown>[];
}

/** Marks what `readBack` gives with the try that has made it, and with all that were for the same thing. */
export const foundOf = <Data extends object>(
  made: Data,
  by: Unanswered<unknown>,
  settled: Unanswered<unknown>[],
): Data => ({ ...made, [FOUND_OF]: { by, settled } satisfies FoundOf });

interface Declaration<Request, Data> {
  /** Writes of one name share their doubts. */
  name: string;
  /** A doubt about one thing does not hold up a write about another. */
  about?: (request: NoInfer<Request>) => About;
  /**
   * For money: the doubt outlasts a restart of the app, and a sign-out. The request is kept as JSON, so never one with a
   * password.
   */
  lasting?: boolean;
  /**
   * For what the server takes but once, such as a card's token: whether that is the same in both requests. It may then
   * be sent again whatever became of it. A request with another one takes the place of those in doubt, so ask the user.
   */
  isSame?: (one: NoInfer<Request>, other: NoInfer<Request>) => boolean;
  /** Completes the request before it goes out, as with what the history held until then. */
  prepare?: (request: Request) => Promise<NoInfer<Request>>;
  send: (request: Request) => Promise<Data>;
  /**
   * What one of these tries has made, or nothing when none went through. Throws when it cannot tell. Where more than
   * one can be under way, it says by `foundOf` which try that was: the others stay open. `refused`: the request to
   * which the server has just said no, perhaps because an earlier try has had its way.
   */
  readBack: (
    tries: Unanswered<NoInfer<Request>>[],
    refused?: NoInfer<Request>,
  ) => Promise<NoInfer<Data> | undefined>;
  /**
   * `readBack` tells how the thing stands, whoever has changed it, as whether a fee is paid. It is then asked after a
   * refusal too: another phone may have been faster.
   */
  readsState?: boolean;
}

/** With `checkOnly` the earlier tries are looked for, and nothing is sent. */
export type Try<Request> = Request & { checkOnly?: boolean };

/** With `byEarlierTry` this request changed nothing: say so, since it may have asked for something else. */
export type Made<Data> = Data & { byEarlierTry?: true };

export interface OnceOnly<Request, Data> {
  run: (request: Try<Request>) => SagaIterator<Made<Data>>;
  doubtIn: (state: { DoubtsReducer: Doubts }, about?: About) => Doubt<Request> | undefined;
  /** All that are unanswered, whatever they are about. */
  triesIn: (state: { DoubtsReducer: Doubts }) => Unanswered<Request>[];
  /** Whoever calls this sees to what the tries may still make. */
  forget: (about?: About) => SagaIterator;
}

/**
 * A write that must not happen twice, such as a payment. After a doubt the server is read back: at once, and
 * again before another try, since a slow server may have acted in the meantime.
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

    /** Where the user has asked for another one, a server that cannot be read does not stand in the way. */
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

    // Before anything else: whatever comes first can be slow, and a second tap must not pass it.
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
      // Before it goes out: the app can be killed while it waits for the answer.
      yield call(keep, { status: 'unknown', tries: withThisOne });
      try {
        const made: Data = yield call(send, complete);
        yield call(conclude);
        return made;
      } catch (thrown) {
        // An `Error` is no word of the server's: our own code may have tripped over a yes.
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

    // Also after a refusal: an earlier try that has just gone through may be the reason for it.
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
