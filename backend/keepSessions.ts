import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { AccountId } from '@/records';
import { everybody } from './model/people';
import type { State } from './model/State';

type Kept = [token: string, accountId: AccountId, expiresAt: number][];

/** The sessions in the file, or none if it is missing or cut off. */
function readKept(file: string): Kept {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return [];
  }
}

/** Keeps sessions over a restart. The demo accounts are the same at each start, so their users stay signed in. */
export function keepSessions(state: State, file: string) {
  const { sessions } = state;
  const kept = readKept(file);
  const people = everybody(state);
  for (const [token, accountId, expiresAt] of kept) {
    const person = people.find(({ account }) => account.id === accountId);
    if (person) sessions.restore(token, person, expiresAt);
  }
  process.on('exit', () => {
    const open = sessions.all().filter(([, { expiresAt }]) => expiresAt > Date.now());
    const all = open.map(([token, { subject, expiresAt }]) => [token, subject.account.id, expiresAt]);
    writeFileSync(`${file}.new`, JSON.stringify(all), { mode: 0o600 });
    renameSync(`${file}.new`, file);
  });
}
