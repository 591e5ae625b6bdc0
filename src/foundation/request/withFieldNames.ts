import type { Operation } from './operation';

type Renamed<State, Names> = {
  [Field in keyof State as Field extends keyof Names ? Names[Field] & string : Field]: State[Field];
};

/** For an operation whose fields in the slice depart from the rule: `{ success: 'successAvaibalities' }`. */
export function withFieldNames<
  Payload,
  Data,
  State extends object,
  const Names extends Partial<Record<keyof State, string>>,
>(operation: Operation<Payload, Data, State>, names: Names): Operation<Payload, Data, Renamed<State, Names>> {
  const rename = (fields: object) =>
    Object.fromEntries(
      Object.entries(fields).map(([field, value]) => [names[field as keyof State] ?? field, value]),
    );
  return {
    ...operation,
    initial: rename(operation.initial) as Renamed<State, Names>,
    steps: operation.steps.map(([type, change]) => [type, (action) => rename(change(action))]),
  };
}
