import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import { notSignedIn } from './notSignedIn';
import type { Operation } from './operation';

export type Outcome<Data> = { ok: true; data: Data } | { ok: false; failure: unknown };

/** The `meta` of a request whose sender waits for it. A run that was dropped ends without an outcome. */
export interface Sender<Data> {
  onEnd(outcome?: Outcome<Data>): void;
}

interface FollowUps<Payload, Data> {
  /** The reads that this write outdates, however it ends: a refusal mostly means that they were old already. */
  changes?: { outdated(): UnknownAction }[];
  /** Runs after a success. Should it fail, the operation has still succeeded. */
  then?: (data: Data, payload: Payload) => SagaIterator;
}

type Performed<Payload, Data> = Pick<Operation<Payload, Data>, 'types' | 'run' | 'failure' | 'toggle'> & {
  success: (data: Data) => UnknownAction;
};

/** A screen's fault must not end the run, whose follow-ups are still to come. */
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

/** One run: its outcome goes to the store and to its sender, and is returned. For handlers written by hand. */
export function* perform<Payload, Data>(
  operation: Performed<Payload, Data>,
  action: UnknownAction,
  { changes = [], then }: FollowUps<Payload, Data> = {},
): SagaIterator<Outcome<Data> | undefined> {
  let outcome: Outcome<Data> | undefined;
  try {
    outcome = yield call(() => attempt(operation, action));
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

/** What runs at actions of these types. `runEffects` looks each action up in one table of all handlers. */
export interface Handler {
  types: string[];
  work(action: UnknownAction): SagaIterator;
  /** A new action ends the run that is still under way. */
  latest?: boolean;
  /** A new action waits until the runs before it have ended. */
  queued?: boolean;
  /** Takes the actions that come during a run, in place of another run. */
  meanwhile?: (action: UnknownAction) => void;
}

/** A saga, beside the handlers, watches by hand what one action alone does not tell. */
export type Handlers = (Handler | (() => SagaIterator))[];

/** For writes: every request gets its run and its outcome. */
export const handle = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({
  types: [operation.types.request],
  work: (action) => perform(operation, action, followUps),
});

/** For what must never run twice at once, whoever sends it: a request during a run is dropped. */
export const handleFirst = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({ ...handle(operation, followUps), meanwhile: tellSender });

/** For records of which there can be many: the next one waits until this one is made. */
export const handleInOrder = <Payload, Data>(
  operation: Performed<Payload, Data>,
  followUps?: FollowUps<Payload, Data>,
): Handler => ({ ...handle(operation, followUps), queued: true });

/** For reads that replace what is held: a new request, or the reset, drops the answer still on its way. */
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
