import { now } from '../clock';
import { secureStorage } from '@/platform/secureStorage';
import { parseJson } from '../format/parseJson';
import type { Doubt } from '../request/DoubtsReducer';
import { sessionOwner } from './sessionOwner';

const KEY = 'doubts';
const LEFT = 'leftDoubts';
/** After a day the user has seen in his lists what became of a payment. If he sends it again, he means a new one. */
const KEPT_FOR_MS = 24 * 3_600_000;

type Kept = Record<string, Doubt>;

function recent(doubts?: Kept | null): Kept {
  const isRecent = ({ tries }: Doubt) => tries.some(({ sentAt }) => sentAt > now() - KEPT_FOR_MS);
  return Object.fromEntries(Object.entries(doubts ?? {}).filter(([, doubt]) => isRecent(doubt)));
}

/** The newest doubts, as long as the keychain has not taken them: it can fail. */
let unstored: Kept | undefined;

const read = async () => recent(unstored ?? parseJson<Kept>(await secureStorage.get(KEY)));

async function write(doubts?: Kept) {
  unstored = doubts;
  await (doubts ? secureStorage.set(KEY, JSON.stringify(doubts)) : secureStorage.remove(KEY));
  unstored = undefined;
}

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Runs the changes one after the other, since two at once would overwrite each other. If the keychain fails, we
 * only warn, and the payment goes on.
 */
const inTurn = (change: () => Promise<unknown>) =>
  (lastChange = lastChange.then(change).catch(() => console.warn('The kept doubts were not changed')));

/** The doubts of those who have signed out, by their account. */
async function readLeft() {
  const all = parseJson<Record<string, Kept>>(await secureStorage.get(LEFT)) ?? {};
  const left = Object.entries(all).map(([owner, doubts]) => [owner, recent(doubts)] as const);
  return new Map(left.filter(([, doubts]) => Object.keys(doubts).length > 0));
}

const writeLeft = (left: Map<string, Kept>) =>
  left.size > 0
    ? secureStorage.set(LEFT, JSON.stringify(Object.fromEntries(left)))
    : secureStorage.remove(LEFT);

/** A payment can be unanswered when its owner signs out. We keep it for his next sign-in, or he might pay twice. */
async function leaveForOwner() {
  const [doubts, left, owner] = [await read(), await readLeft(), await sessionOwner()];
  if (!owner) return;
  if (Object.keys(doubts).length > 0) left.set(owner, doubts);
  // His old doubts can still be there, if the app was killed before `takeForOwner` had removed them.
  else if (!left.delete(owner)) return;
  await writeLeft(left);
}

async function takeForOwner(): Promise<Kept> {
  const [left, owner] = [await readLeft(), await sessionOwner()];
  const own = (owner && left.get(owner)) || {};
  // We store them under `KEY` before we remove them from `LEFT`, since the app can be killed in between: kept twice is
  // better than lost.
  if (Object.keys(own).length > 0) await write(own);
  if (left.delete(owner ?? '')) await writeLeft(left);
  return own;
}

/** Keeps unanswered payments over a restart, in the keychain, since their requests can hold health text. */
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
