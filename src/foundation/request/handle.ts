import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { notSignedIn } from './notSignedIn';
import type { Operation } from './operation';

export type Outcome<Data> = { ok: true; data: Data } | { ok: false; failure: unknown };

/**
 * Goes out as the `meta` of a request whose sender waits for the outcome. A request that was dropped, or not sent
 * because nobody is signed in, ends without one.
 */
export interface Sender<Data> {
  onEnd(outcome?: Outcome<Data>): void;
}

interface FollowUps<Payload, Data> {
  /** The reads to repeat after this write, however it ends. A refusal often means that the screen showed old data. */
  changes?: { outdated(): UnknownAction }[];
  /** Runs after a success. If it throws, the operation has still succeeded. */
  then?: (data: Data, payload: Payload) => SagaIterator;
}

type Performed<Payload, Data> = Pick<Operation<Payload, Data>, 'types' | 'run' | 'failure' | 'toggle'> & {
  success: (data: Data) => UnknownAction;
};

/** Tells the sender how its request ended. If the screen throws, the follow-ups must still run: we only log it. */
function tellSender<Data>(action: UnknownAction, outcome?: Outcome<Data>) {
  try {
    (action.meta as Sender<Data> | undefined)?.onEnd(outcome);
  } catch (error) {
    console.error(`The sender of ${action.type}:`, error);
  }
}

function* attempt<Payload, Data>(operation: Performed<Payload, Data>, action: UnknownAction): SagaIterator {
  try {
    const data: Data | typeof notSignedIn = yield call(operation.run, action.payload as Payload, action);
    return data === notSignedIn ? undefined : { ok: true, data };
  } catch (failure) {
    return { ok: false, failure };
  }
}

/**
 * Runs an operation once, tells the store and the sender how it ended, and returns that, too. The functions below
 * call it for you; only handlers written by hand need it.
 */
export function* perform<Payload, Data>(
  operation: Performed<Payload, Data>,
  action: UnknownAction,
  { changes = [], then }: FollowUps<Payload, Data> = {},
): SagaIterator<Outcome<Data> | undefined> {
  let outcome: Outcome<Data> | undefined;
  try {
    outcome = yield call(() => attempt(operation, action));
    // Nobody is signed in, so nothing was sent. This ends the loading state of a read.
    if (!outcome) yield put({ ...operation.toggle(), unsent: operation.types.request });
    else yield put(outcome.ok ? operation.success(outcome.data) : operation.failure(outcome.failure));
    if (outcome) for (const read of changes) yield put(read.outdated());
  } finally {
    tellSender(action, outcome);
  }
  try {
    if (outcome?.ok && then) yield call(then, outcome.data, action.payload as Payload);
  } catch (error) {
    console.error(`After ${operation.types.success}:`, error);
  }
  return outcome;
}

/** Does `work` at each action of these `types`. `runEffects` puts all handlers into one table. */
export interface Handler {
  types: string[];
  work(action: UnknownAction): SagaIterator;
  /** A new action cancels the run that is still under way. */
  latest?: boolean;
  /** A new action waits until the runs before it have ended. */
  queued?: boolean;
  /** Is handed the actions that come during a run. They start no run of their own. */
  meanwhile?: (action: UnknownAction) => void;
}

/** The list can also hold sagas, for work that no single action starts. They start with the handlers. */
export type Handlers = (Handler | (() => SagaIterator))[];

/** For writes: every request is run, and its sender hears how it ended. */
export const handle = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({
  types: [operation.types.request],
  work: (action) => perform(operation, action, followUps),
});

/** For an operation that must never run twice at once, whoever sends it. A request during a run is dropped. */
export const handleFirst = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({ ...handle(operation, followUps), meanwhile: tellSender });

/** For adding records, since somebody may send the next one soon: each request waits until the last one has ended. */
export const handleInOrder = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({ ...handle(operation, followUps), queued: true });

/** For reads. A new request or a reset drops the answer still on its way, which must not replace a newer one. */
export function handleLatest<Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler {
  const { request, reset } = operation.types;
  return {
    types: [request, reset],
    latest: true,
    *work(action) {
      if (action.type === request) yield call(() => perform(operation, action, followUps));
    },
  };
}
