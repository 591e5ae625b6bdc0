type Creator = 'request' | 'success' | 'failure' | 'toggle' | 'reset';
type Operation = Record<Creator, (...args: never[]) => object>;

/** The names of an operation's creators. One with null is left out, and so is the reset unless it is named. */
type Names = Partial<Record<Creator, string | null>>;

interface Rule<Name extends string, Ending extends string> {
  request: `${Name}${Ending}`;
  success: `${Name}Success${Ending}`;
  failure: `${Name}Error${Ending}`;
  toggle: `${Name}SuccessOrErrorToggle${Ending}`;
}

type Named<Declared, All> = {
  [Key in keyof All & keyof Declared as All[Key] & string]: Declared[Key];
};

const creators = <Declared extends Operation, const All extends Names>(operation: Declared, names: All) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([key, name]) => (name ? [[name, operation[key as Creator]]] : [])),
  ) as Named<Declared, All>;

const ruled = <Name extends string, Ending extends string>(name: Name, ending: Ending) =>
  ({
    request: `${name}${ending}`,
    success: `${name}Success${ending}`,
    failure: `${name}Error${ending}`,
    toggle: `${name}SuccessOrErrorToggle${ending}`,
  }) as Rule<Name, Ending>;

/** An operation's creators under their fixed names: `xAction`, `xSuccessAction` and so on, but for those in `own`. */
export const creatorsOf = <
  const Name extends string,
  Declared extends Operation,
  const Own extends Names = Record<never, null>,
>(
  name: Name,
  operation: Declared,
  own?: Own,
) => creators(operation, { ...ruled(name, 'Action'), ...own } as Omit<Rule<Name, 'Action'>, keyof Own> & Own);

/** Like `creatorsOf`, for older names. They do not end in "Action", and there is no toggle unless it is named. */
export const plainCreatorsOf = <
  const Name extends string,
  Declared extends Operation,
  const Own extends Names = Record<never, null>,
>(
  name: Name,
  operation: Declared,
  own?: Own,
) =>
  creators(operation, { ...ruled(name, ''), toggle: null, ...own } as Omit<
    Rule<Name, ''>,
    keyof Own | 'toggle'
  > &
    Own);
