import type { Operation } from '../request';
import type { SlicePart, Step } from '../request/requestSlice';

interface Naming {
  /** Ends the names of the flags, in a slice that several operations share. */
  suffix?: string;
  /** The fields whose names do not follow the pattern, such as `{ success: 'successAvaibalities' }`. */
  fields?: Record<string, string>;
  /** False where the slice keeps no such flag. */
  fetchFirstTime?: boolean;
  /** A new request clears the last failure, too. */
  forgetsFailure?: boolean;
  /** The toggle clears the flags, but not the last failure. */
  keepsFailure?: boolean;
}

type Observed = Pick<Operation<never, unknown>, 'types' | 'failureIn'>;

/**
 * The flags and the failure of a request whose answer is in `field`. They exist only because their names must stay:
 * a screen uses `useRead`.
 */
export function flagsOf(
  { types, failureIn }: Observed,
  field: string,
  { suffix = '', fields, fetchFirstTime = true, forgetsFailure, keepsFailure }: Naming = {},
): SlicePart<Record<string, unknown>> {
  const named = (name: string) => fields?.[name] ?? name;
  const errorField = named(`${field}Error`);
  const firstFetch = (value: boolean) => fetchFirstTime && { [named(`fetchFirstTime${suffix}`)]: value };
  const flags = (raised?: 'isLoading' | 'success' | 'error') => ({
    [named(`isLoading${suffix}`)]: raised === 'isLoading',
    [named(`success${suffix}`)]: raised === 'success',
    [named(`error${suffix}`)]: raised === 'error',
  });
  const initial = { ...flags(), [errorField]: null, ...firstFetch(true) };
  return {
    initial,
    steps: [
      [
        types.request,
        () => ({
          ...flags('isLoading'),
          ...(forgetsFailure && { [errorField]: null }),
          ...firstFetch(false),
        }),
      ],
      [types.success, () => ({ ...flags('success'), ...firstFetch(false) })],
      [
        types.failure,
        (action) => ({ ...flags('error'), [errorField]: action[failureIn], ...firstFetch(false) }),
      ],
      [
        types.toggle,
        () => ({ ...flags(), ...firstFetch(false), ...(!keepsFailure && { [errorField]: null }) }),
      ],
      [types.reset, () => initial],
    ],
  };
}

/** Like `flagsOf`, together with the answer itself, for a write. */
export function outcomeOf(
  operation: Observed,
  field: string,
  naming?: Naming,
): SlicePart<Record<string, unknown>> {
  const flags = flagsOf(operation, field, naming);
  const answer: Step[] = [
    [operation.types.success, (action) => ({ [field]: action.payload })],
    [operation.types.reset, () => ({ [field]: null })],
  ];
  return { initial: { ...flags.initial, [field]: null }, steps: [...flags.steps, ...answer] };
}
