import type { Reducer, UnknownAction } from 'redux';

/** An action's type, and the fields that it changes, given the slice as it was before. */
export type Step = [type: string, change: (action: UnknownAction, state: Record<string, unknown>) => object];

export interface SlicePart<State = object> {
  initial: State;
  steps: Step[];
}
type Merged<Union> = (Union extends unknown ? (part: Union) => void : never) extends (
  whole: infer Whole,
) => void
  ? { [Key in keyof Whole]: Whole[Key] }
  : never;
type StateOf<Parts extends readonly SlicePart[], Own> = Merged<Parts[number]['initial'] | Own>;

/** The fields that an action changes. Annotate the second parameter with the action's own shape. */
type Change<State> = (state: State, action: never) => Partial<State>;

/**
 * The slice of any number of operations. `initial` adds fields of its own. `on` says what else a type
 * changes: it runs after the operations' own step, on the state as it was before the action.
 */
export function requestSlice<const Parts extends readonly SlicePart[], Own extends object = object>(
  operations: Parts,
  own: { initial?: Own; on?: Record<string, Change<StateOf<Parts, NoInfer<Own>>>> } = {},
): Reducer<StateOf<Parts, Own>> {
  type State = StateOf<Parts, Own>;
  const initial: State = Object.assign({}, ...operations.map((part) => part.initial), own.initial);
  const changes = new Map<string, ((state: State, action: UnknownAction) => object)[]>();
  const add = (type: string, change: (state: State, action: UnknownAction) => object) =>
    changes.set(type, [...(changes.get(type) ?? []), change]);

  for (const [type, step] of operations.flatMap((part) => part.steps))
    add(type, (state, action) => step(action, state as never));
  for (const [type, change] of Object.entries(own.on ?? {}))
    add(type, (state, action) => change(state, action as never));

  return (state = initial, action) => {
    const due = changes.get(action.type);
    return due ? Object.assign({}, state, ...due.map((change) => change(state, action))) : state;
  };
}
