import type { Device } from '../native/Device';

type Done = (error: null, result?: unknown) => void;

export function playAsyncStorage({ later, fault }: Device, atStart: Record<string, string>) {
  const stored = new Map(Object.entries(atStart));
  const answering =
    <Input>(work: (input: Input) => unknown) =>
    (input: Input, done: Done) =>
      later(() => done(null, work(input)));

  function store([key, value]: [string, unknown]) {
    if (typeof value === 'string') stored.set(key, value);
    else fault(`what is stored under "${key}" is no text`);
  }

  return {
    stored,
    answers: {
      PlatformLocalStorage: null,
      RNC_AsyncSQLiteDBStorage: null,
      RNCAsyncStorage: {
        getAllKeys: (done: Done) => later(() => done(null, [...stored.keys()])),
        multiGet: answering((keys: string[]) => keys.map((key) => [key, stored.get(key) ?? null])),
        multiSet: answering((entries: [string, unknown][]) => entries.forEach(store)),
        multiRemove: answering((keys: string[]) => keys.forEach((key) => stored.delete(key))),
      },
    },
  };
}
