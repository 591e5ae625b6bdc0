import { secureStorage } from '@/platform/secureStorage';
import { now } from '../clock';
import { sentKeyOf, typedIn, type Drafts } from '../forms/DraftsReducer';
import { parseJson } from '../format/parseJson';

const KEY = 'drafts';
const KEPT_FOR_MS = 30 * 24 * 3_600_000;
/** For all drafts together, since a keychain is made for small things. */
const MOST_CHARACTERS = 100_000;

interface Kept {
  owner: string;
  key: string;
  draft: unknown;
  sent?: unknown;
  typedAt: number;
}

async function read() {
  const kept = parseJson<Kept[]>(await secureStorage.get(KEY)) ?? [];
  return kept.filter(({ typedAt }) => typedAt > now() - KEPT_FOR_MS);
}

/** If there is no room for all drafts, the newest are kept. */
async function write(kept: Kept[]) {
  let room = MOST_CHARACTERS;
  const fitting = kept
    .sort((one, other) => other.typedAt - one.typedAt)
    .filter((each) => {
      const { length } = JSON.stringify(each);
      if (length > room) return false;
      room -= length;
      return true;
    });
  await (fitting.length > 0 ? secureStorage.set(KEY, JSON.stringify(fitting)) : secureStorage.remove(KEY));
}

async function replace(owner: string, drafts: Drafts) {
  const kept = await read();
  const typedAtOf = (key: string, draft: unknown) =>
    kept.find(
      (each) =>
        each.owner === owner && each.key === key && JSON.stringify(each.draft) === JSON.stringify(draft),
    )?.typedAt ?? now();
  const own = typedIn(drafts).map(([key, draft]) => ({
    owner,
    key,
    draft,
    sent: drafts[sentKeyOf(key)],
    typedAt: typedAtOf(key, draft),
  }));
  await write([...own, ...kept.filter((each) => each.owner !== owner)]);
}

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Keeps what somebody has typed and not saved, in case the system ends the app or the server ends the session. It
 * waits for its owner, and is shown to nobody else. It can be about anybody's health, so it is in the keychain.
 */
export const keptDrafts = {
  of: (owner: string): Promise<Drafts> =>
    lastChange.then(read).then(
      (kept) =>
        Object.fromEntries(
          kept
            .filter((each) => each.owner === owner)
            .flatMap(({ key, draft, sent }) => [
              [key, draft],
              [sentKeyOf(key), sent],
            ]),
        ),
      () => ({}),
    ),
  /** Replaces all that was kept for this owner. */
  set: (owner: string, drafts: Drafts) =>
    (lastChange = lastChange
      .then(() => replace(owner, drafts))
      .catch(() => console.warn('What was typed could not be kept'))),
};
