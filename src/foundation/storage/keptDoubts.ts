import { stamp } from '../clock';
import { secureStorage } from '@/platform/secureStorage';
import { parseJson } from '../format/parseJson';
import type { Doubt } from '../request/DoubtsReducer';

const KEY = 'doubts';
/** By then the user has seen the outcome in the lists, and a try like the old one is meant as a new one. */
const KEPT_FOR_MS = 24 * 3_600_000;

type Kept = Record<string, Doubt>;

async function read(): Promise<Kept> {
  const stored = Object.entries(parseJson<Kept>(await secureStorage.get(KEY)) ?? {});
  const isRecent = ({ tries }: Doubt) => tries.some(({ sentAt }) => sentAt > stamp() - KEPT_FOR_MS);
  return Object.fromEntries(stored.filter(([, doubt]) => isRecent(doubt)));
}

let lastChange: Promise<unknown> = Promise.resolve();

/** One after the other, or two payments would overwrite each other. A failing keychain holds up no payment. */
const inTurn = (change: () => Promise<unknown>) =>
  (lastChange = lastChange.then(change).catch(() => console.warn('The kept doubts were not changed')));

/** The doubts that outlast a restart of the app. Their requests can hold health text, hence the keychain. */
export const keptDoubts = {
  get: () => read().catch((): Kept => ({})),
  set: (key: string, doubt?: Doubt) =>
    inTurn(async () => secureStorage.set(KEY, JSON.stringify({ ...(await read()), [key]: doubt }))),
  remove: () => inTurn(() => secureStorage.remove(KEY)),
};
