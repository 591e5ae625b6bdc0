/**
 * The declaration of a server operation gives its action types and their creators. The types follow the rule X,
 * X_SUCCESS, X_ERROR, X_SUCCESS_OR_ERROR_TOGGLE, RESET_X. A declaration states each type that departs from it.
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
/** Performs an operation: a plain request, or a routine of several steps. Few routines need the action itself. */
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
  /** Action types that are not X_SUCCESS and so on, because others rely on their names. New operations have none. */
  names?: Partial<Types>;
  /** The member of the failure's action that holds the thrown value. New operations leave this out. */
  failureIn?: 'error' | 'payload';
  /** Puts the members of the answer beside `type` instead of into a payload. New operations leave this out. */
  spreadsAnswer?: boolean;
}

export interface Declaration<Payload, Data> extends Naming {
  run: Run<Payload, Data>;
}

/** An operation without its routine. */
export interface Actions<Payload, Data> {
  types: Types & { request: string };
  failureIn: 'error' | 'payload';
  request: (...args: Args<Payload>) => { type: string; payload: Payload };
  success: (payload: Data) => { type: string; payload: Data };
  failure: (thrown: unknown) => UnknownAction;
  /** Clears the flags that tell how a request ended. */
  toggle: () => { type: string };
  reset: () => { type: string };
}

export interface Operation<Payload, Data> extends Actions<Payload, Data> {
  run: Run<Payload, Data>;
}

/** For an operation whose routine stands with its handler: `handle({ ...actions, run })`. */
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

/** Declares a write. For what a screen shows, take `readOperation` or `pagedOperation`. */
export const operation = <Payload = void, Data = unknown>({
  run,
  ...naming
}: Declaration<Payload, Data>): Operation<Payload, Data> => ({ ...actionsOf<Payload, Data>(naming), run });
