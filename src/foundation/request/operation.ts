/**
 * One declaration per server operation gives its action types, its creators and its part of the
 * state. Nothing is named by magic: a declaration states every name that departs from the rule
 * X, X_SUCCESS, X_ERROR, X_SUCCESS_OR_ERROR_TOGGLE, RESET_X.
 */
import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import type { notSignedIn } from './notSignedIn';

interface Names {
  success?: string;
  failure?: string;
  toggle?: string;
  reset?: string;
}

type Answer<Data> = Data | typeof notSignedIn;
/** Performs an operation: a plain request, or a routine of several steps. */
type Run<Payload, Data> = (payload: Payload) => Promise<Answer<Data>> | SagaIterator<Answer<Data>>;
type Args<Payload> = [Payload] extends [void]
  ? []
  : undefined extends Payload
    ? [payload?: Payload]
    : [payload: Payload];
type Flag<
  Slot extends string,
  First,
> = `${'isLoading' | 'success' | 'error' | (First extends true ? 'fetchFirstTime' : never)}${Slot}`;

export type RequestSliceState<Field extends string, Slot extends string, First, Data> = Record<
  Flag<Slot, First>,
  boolean
> &
  Record<Field, Data | null> &
  Record<`${Field}Error`, unknown>;

interface Declaration<Field, Slot, First, Payload, Data> {
  type: string;
  /** The type strings that depart from the rule. */
  names?: Names;
  /** The data field; the error field is the same name with "Error" appended. */
  field: Field;
  /** Suffix of the flags in a slice that several operations share. */
  slot?: Slot;
  /** False where the slice keeps no first-fetch flag. */
  first?: First;
  /** The field of the failure record that carries the thrown value. */
  failureIn?: 'error' | 'payload';
  /** Its parameter and its result type the whole declaration. */
  run: Run<Payload, Data>;
}

export type Step = [type: string, change: (action: UnknownAction) => object];

export interface Operation<Payload, Data, State = object> {
  types: { request: string; success: string; failure: string; toggle: string; reset: string };
  request: (...args: Args<Payload>) => { type: string; payload: Payload };
  success: (payload: Data) => { type: string; payload: Data };
  failure: (thrown: unknown) => UnknownAction;
  toggle: () => { type: string };
  reset: () => { type: string };
  initial: State;
  steps: Step[];
  run: Run<Payload, Data>;
}

export function operation<
  const Field extends string,
  Payload = void,
  Data = unknown,
  const Slot extends string = '',
  const First extends boolean = true,
>(
  declaration: Declaration<Field, Slot, First, Payload, Data>,
): Operation<Payload, Data, RequestSliceState<Field, Slot, First, Data>> {
  const { type, field, slot = '', names, first = true, failureIn = 'error', run } = declaration;
  const types = {
    request: type,
    success: `${type}_SUCCESS`,
    failure: `${type}_ERROR`,
    toggle: `${type}_SUCCESS_OR_ERROR_TOGGLE`,
    reset: `RESET_${type}`,
    ...names,
  };
  const firstFetch = (value: boolean) => (first ? { [`fetchFirstTime${slot}`]: value } : {});
  const flags = (raised?: 'isLoading' | 'success' | 'error') => ({
    [`isLoading${slot}`]: raised === 'isLoading',
    [`success${slot}`]: raised === 'success',
    [`error${slot}`]: raised === 'error',
  });
  const initial = { ...flags(), [field]: null, [`${field}Error`]: null, ...firstFetch(true) };

  return {
    types,
    run,
    // The names are computed at run time; the declaration is what types them.
    initial: initial as RequestSliceState<Field, Slot, First, Data>,
    steps: [
      [types.request, () => ({ ...flags('isLoading'), ...firstFetch(false) })],
      [types.success, (action) => ({ ...flags('success'), [field]: action.payload, ...firstFetch(false) })],
      [
        types.failure,
        (action) => ({ ...flags('error'), [`${field}Error`]: action[failureIn], ...firstFetch(false) }),
      ],
      [types.toggle, () => ({ ...flags(), [`${field}Error`]: null })],
      [types.reset, () => initial],
    ],
    request: (...args) => ({ type, payload: args[0] as Payload }),
    success: (payload) => ({ type: types.success, payload }),
    failure: (thrown) => ({ type: types.failure, [failureIn]: thrown }),
    toggle: () => ({ type: types.toggle }),
    reset: () => ({ type: types.reset }),
  };
}
