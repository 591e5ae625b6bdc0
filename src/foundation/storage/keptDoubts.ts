import { stamp } from '../clock';
import { secureStorage } from '@/platform/secureStorage';
import { parseJson } from '../format/parseJson';
import { deviceStorage } from './deviceStorage';
import type { Doubt } from '../request/DoubtsReducer';

const KEY = 'doubts';
const LEFT = 'leftDoubts';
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

/** The account that is signed in on this device. */
const owner = async () => parseJson<{ sub: string }>(await deviceStorage.get('accountInfo'))?.sub;

/** A session that the server has ended leaves its payments in doubt, for the same person's next sign-in alone. */
async function leaveForOwner() {
  const doubts = await read();
  const sub = await owner();
  if (sub && Object.keys(doubts).length > 0) await secureStorage.set(LEFT, JSON.stringify({ sub, doubts }));
}

async function takeForOwner(): Promise<Kept> {
  const left = parseJson<{ sub: string; doubts: Kept }>(await secureStorage.get(LEFT));
  if (!left) return {};
  await secureStorage.remove(LEFT);
  if (left.sub !== (await owner())) return {};
  await secureStorage.set(KEY, JSON.stringify(left.doubts));
  return left.doubts;
}

/** The doubts that outlast a restart of the app. Their requests can hold health text, hence the keychain. */
export const keptDoubts = {
  get: () => read().catch((): Kept => ({})),
  set: (key: string, doubt?: Doubt) =>
    inTurn(async () => secureStorage.set(KEY, JSON.stringify({ ...(await read()), [key]: doubt }))),
  remove: () => inTurn(() => secureStorage.remove(KEY)),
  leaveForOwner: () => inTurn(leaveForOwner),
  takeForOwner: () => takeForOwner().catch((): Kept => ({})),
};
