/**
 * One declaration per server operation gives its action types, its creators and its part of the
 * state. Nothing is named by magic: a declaration states every name that departs from the rule
 * X, X_SUCCESS, X_ERROR, X_SUCCESS_OR_ERROR_TOGGLE, RESET_X.
 */
import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import type { notSignedIn } from './notSignedIn';
import type { SlicePart } from './requestSlice';

interface Names {
  success?: string;
  failure?: string;
  toggle?: string;
  reset?: string;
}

type Answer<Data> = Data | typeof notSignedIn;
/** Performs an operation: a plain request, or a routine of several steps. Few need more of the action than its payload. */
export type Run<Payload, Data> = (
  payload: Payload,
  action: UnknownAction,
) => Promise<Answer<Data>> | SagaIterator<Answer<Data>>;
type Args<Payload> = [Payload] extends [void]
  ? []
  : undefined extends Payload
    ? [payload?: Payload]
    : [payload: Payload];

type Flag<
  Suffix extends string,
  First,
> = `${'isLoading' | 'success' | 'error' | (First extends true ? 'fetchFirstTime' : never)}${Suffix}`;
type Renamed<State, Fields> = {
  [Name in keyof State as Name extends keyof Fields ? Fields[Name] & string : Name]: State[Name];
};

export type RequestSliceState<Field extends string, Suffix extends string, First, Fields, Data> = Renamed<
  Record<Flag<Suffix, First>, boolean> & Record<`${Field}Error`, unknown>,
  Fields
> &
  Record<Field, Data | null>;

export type NoneRenamed = Record<never, string>;

export interface Declaration<Field, Suffix, First, Fields> {
  type: string;
  /** The type strings that depart from the rule. */
  names?: Names;
  /** The data field; the error field is the same name with "Error" appended. */
  field: Field;
  /** Appended to the flags, in a slice that several operations share. */
  suffix?: Suffix;
  /** The flags and the error field that depart from the rule: `{ success: 'successAvaibalities' }`. */
  fields?: Fields;
  /** False where the slice keeps no such flag. */
  fetchFirstTime?: First;
  /** The field of the failure record that carries the thrown value. */
  failureIn?: 'error' | 'payload';
}

export interface Operation<Payload, Data, State = object> extends SlicePart<State> {
  types: { request: string; success: string; failure: string; toggle: string; reset: string };
  request: (...args: Args<Payload>) => { type: string; payload: Payload };
  success: (payload: Data) => { type: string; payload: Data };
  failure: (thrown: unknown) => UnknownAction;
  toggle: () => { type: string };
  reset: () => { type: string };
  run: Run<Payload, Data>;
}

/** A write. What a screen shows is a `readOperation` or a `pagedOperation`. */
export function operation<
  const Field extends string,
  Payload = void,
  Data = unknown,
  const Suffix extends string = '',
  const First extends boolean = true,
  const Fields extends Record<string, string> = NoneRenamed,
>(
  declaration: Declaration<Field, Suffix, First, Fields> & { run: Run<Payload, Data> },
): Operation<Payload, Data, RequestSliceState<Field, Suffix, First, Fields, Data>> {
  const { type, field, suffix = '', names, fields, fetchFirstTime = true, failureIn = 'error' } = declaration;
  const types = {
    request: type,
    success: `${type}_SUCCESS`,
    failure: `${type}_ERROR`,
    toggle: `${type}_SUCCESS_OR_ERROR_TOGGLE`,
    reset: `RESET_${type}`,
    ...names,
  };
  const named = (name: string) => fields?.[name] ?? name;
  const errorField = named(`${field}Error`);
  const firstFetch = (value: boolean) => fetchFirstTime && { [named(`fetchFirstTime${suffix}`)]: value };
  const flags = (raised?: 'isLoading' | 'success' | 'error') => ({
    [named(`isLoading${suffix}`)]: raised === 'isLoading',
    [named(`success${suffix}`)]: raised === 'success',
    [named(`error${suffix}`)]: raised === 'error',
  });
  const initial = { ...flags(), [field]: null, [errorField]: null, ...firstFetch(true) };

  return {
    types,
    run: declaration.run,
    // The names are computed at run time; the declaration is what types them.
    initial: initial as RequestSliceState<Field, Suffix, First, Fields, Data>,
    steps: [
      [types.request, () => ({ ...flags('isLoading'), ...firstFetch(false) })],
      [types.success, (action) => ({ ...flags('success'), [field]: action.payload, ...firstFetch(false) })],
      [
        types.failure,
        (action) => ({ ...flags('error'), [errorField]: action[failureIn], ...firstFetch(false) }),
      ],
      [types.toggle, () => ({ ...flags(), [errorField]: null })],
      [types.reset, () => initial],
    ],
    request: (...args) => ({ type, payload: args[0] as Payload }),
    success: (payload) => ({ type: types.success, payload }),
    failure: (thrown) => ({ type: types.failure, [failureIn]: thrown }),
    toggle: () => ({ type: types.toggle }),
    reset: () => ({ type: types.reset }),
  };
}
