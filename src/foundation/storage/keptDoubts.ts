import { now } from '../clock';
import { secureStorage } from '@/platform/secureStorage';
import { parseJson } from '../format/parseJson';
import type { Doubt } from '../request/DoubtsReducer';
import { sessionOwner } from './sessionOwner';

const KEY = 'doubts';
const LEFT = 'leftDoubts';
/** By then the user has seen the outcome in the lists, and a try like the old one is meant as a new one. */
const KEPT_FOR_MS = 24 * 3_600_000;

type Kept = Record<string, Doubt>;

function recent(doubts?: Kept | null): Kept {
  const isRecent = ({ tries }: Doubt) => tries.some(({ sentAt }) => sentAt > now() - KEPT_FOR_MS);
  return Object.fromEntries(Object.entries(doubts ?? {}).filter(([, doubt]) => isRecent(doubt)));
}

/** What a failing keychain has not taken. */
let unstored: Kept | undefined;

const read = async () => recent(unstored ?? parseJson<Kept>(await secureStorage.get(KEY)));

async function write(doubts?: Kept) {
  unstored = doubts;
  await (doubts ? secureStorage.set(KEY, JSON.stringify(doubts)) : secureStorage.remove(KEY));
  unstored = undefined;
}

let lastChange: Promise<unknown> = Promise.resolve();

/** One after the other, or two payments would overwrite each other. A failing keychain holds up no payment. */
const inTurn = (change: () => Promise<unknown>) =>
  (lastChange = lastChange.then(change).catch(() => console.warn('The kept doubts were not changed')));

/** By the account that has signed out. */
async function readLeft() {
  const all = parseJson<Record<string, Kept>>(await secureStorage.get(LEFT)) ?? {};
  const left = Object.entries(all).map(([owner, doubts]) => [owner, recent(doubts)] as const);
  return new Map(left.filter(([, doubts]) => Object.keys(doubts).length > 0));
}

const writeLeft = (left: Map<string, Kept>) =>
  left.size > 0
    ? secureStorage.set(LEFT, JSON.stringify(Object.fromEntries(left)))
    : secureStorage.remove(LEFT);

/** Who signs out over a payment that hangs would pay twice: it waits for the same person's next sign-in. */
async function leaveForOwner() {
  const [doubts, left, owner] = [await read(), await readLeft(), await sessionOwner()];
  if (!owner) return;
  if (Object.keys(doubts).length > 0) left.set(owner, doubts);
  // The app may have been killed before it was taken out at the sign-in.
  else if (!left.delete(owner)) return;
  await writeLeft(left);
}

async function takeForOwner(): Promise<Kept> {
  const [left, owner] = [await readLeft(), await sessionOwner()];
  const own = (owner && left.get(owner)) || {};
  // The app can be killed in between: better kept twice than lost.
  if (Object.keys(own).length > 0) await write(own);
  if (left.delete(owner ?? '')) await writeLeft(left);
  return own;
}

/** The doubts that outlast a restart of the app. Their requests can hold health text, hence the keychain. */
export const keptDoubts = {
  get: () => read().catch((): Kept => ({})),
  set: (key: string, doubt?: Doubt) =>
    inTurn(async () => {
      const { [key]: _, ...others } = await read();
      await write(doubt ? { ...others, [key]: doubt } : others);
    }),
  remove: () => inTurn(() => write()),
  leaveForOwner: () => inTurn(leaveForOwner),
  takeForOwner: () => lastChange.then(takeForOwner).catch((): Kept => ({})),
};
