import type { Methods } from '../build/Offer';

/**
 * The constants of each module, and what its methods answer. A method without an answer gives `null`.
 * A module that JavaScript only probes for, and does without, is itself `null`.
 */
export type Answers = Record<string, object | null>;

export interface NativeCall {
  /** As in "ShareModule.share". */
  method: string;
  args: unknown[];
}

interface Options {
  offered: Record<string, Methods>;
  answers: Answers;
  /** Makes the object to which a module's members are then added. */
  createBase(name: string): object;
  onCall(call: NativeCall): void;
  fault(text: string): void;
}

/** Classes begin with a capital, and count as constants. */
const isMethod = (key: string, value: unknown) => typeof value === 'function' && !/^[A-Z]/.test(key);

/** The table in which JavaScript looks modules up. It lacks what no linked package offers, even if `answers` has it. */
export function nativeModules({ offered, answers, createBase, onCall, fault }: Options) {
  function build(name: string, methods: Methods) {
    const given: Record<string, unknown> = { ...answers[name] };
    const constants = Object.fromEntries(
      Object.entries(given).filter(([key, value]) => !isMethod(key, value)),
    );
    const played = Object.entries(methods).map(([method, promised]) => [
      method,
      (...args: unknown[]) => {
        onCall({ method: `${name}.${method}`, args });
        const answer = given[method];
        const run = () => (typeof answer === 'function' ? answer(...args) : null);
        return promised ? new Promise((resolve) => resolve(run())) : run();
      },
    ]);
    return Object.assign(createBase(name), Object.fromEntries(played), constants, {
      getConstants: () => constants,
    });
  }

  function lookUp(name: string) {
    if (answers[name] === null) return undefined;
    if (offered[name]) return build(name, offered[name]);
    fault(`no linked package offers the native module ${name}`);
  }

  const known = new Map<string, object | undefined>();
  return new Proxy(
    {},
    {
      get(_table, name) {
        if (typeof name !== 'string') return undefined;
        if (!known.has(name)) known.set(name, lookUp(name));
        return known.get(name);
      },
    },
  );
}
