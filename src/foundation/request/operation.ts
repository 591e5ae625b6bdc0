/**
 * One declaration per server operation gives its action types and its creators. Nothing is named by magic: a
 * declaration states every type that departs from the rule X, X_SUCCESS, X_ERROR, X_SUCCESS_OR_ERROR_TOGGLE, RESET_X.
 */
import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import type { notSignedIn } from './notSignedIn';

interface Types {
  success: string;
  failure: string;
  toggle: string;
  reset: string;
}

type Answer<Data> = Data | typeof notSignedIn;
/** Performs an operation: a plain request, or a routine of several steps. Few need more of the action than its payload. */
type Run<Payload, Data> = (
  payload: Payload,
  action: UnknownAction,
) => Promise<Answer<Data>> | SagaIterator<Answer<Data>>;
type Args<Payload> = [Payload] extends [void]
  ? []
  : undefined extends Payload
    ? [payload?: Payload]
    : [payload: Payload];

export interface Naming {
  type: string;
  /** Where a fixed name departs from the rule. A new operation needs none. */
  names?: Partial<Types>;
  /** The member of the failure's action that carries the thrown value: also only for fixed names. */
  failureIn?: 'error' | 'payload';
  /** The members of the answer stand beside `type`, in place of a payload: only for fixed names, too. */
  spreadsAnswer?: boolean;
}

export interface Declaration<Payload, Data> extends Naming {
  run: Run<Payload, Data>;
}

/** All of an operation but its routine. */
export interface Actions<Payload, Data> {
  types: Types & { request: string };
  failureIn: 'error' | 'payload';
  request: (...args: Args<Payload>) => { type: string; payload: Payload };
  success: (payload: Data) => { type: string; payload: Data };
  failure: (thrown: unknown) => UnknownAction;
  toggle: () => { type: string };
  reset: () => { type: string };
}

export interface Operation<Payload, Data> extends Actions<Payload, Data> {
  run: Run<Payload, Data>;
}

/** For an operation whose handler brings the routine: `handle({ ...actions, run })`. */
export function actionsOf<Payload = void, Data = unknown>({
  type,
  names,
  failureIn = 'error',
  spreadsAnswer,
}: Naming): Actions<Payload, Data> {
  const types = {
    request: type,
    success: `${type}_SUCCESS`,
    failure: `${type}_ERROR`,
    toggle: `${type}_SUCCESS_OR_ERROR_TOGGLE`,
    reset: `RESET_${type}`,
    ...names,
  };
  return {
    types,
    failureIn,
    request: (...args) => ({ type, payload: args[0] as Payload }),
    success: (payload) => ({
      type: types.success,
      ...((spreadsAnswer ? payload : { payload }) as { payload: Data }),
    }),
    failure: (thrown) => ({ type: types.failure, [failureIn]: thrown }),
    toggle: () => ({ type: types.toggle }),
    reset: () => ({ type: types.reset }),
  };
}

/** A write. What a screen shows is a `readOperation` or a `pagedOperation`. */
export const operation = <Payload = void, Data = unknown>({
  run,
  ...naming
}: Declaration<Payload, Data>): Operation<Payload, Data> => ({ ...actionsOf<Payload, Data>(naming), run });
