import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { AccountId } from '@/records';
import { everybody } from './model/people';
import type { State } from './model/State';

type Kept = [token: string, accountId: AccountId, expiresAt: number][];

/** The demo accounts are seeded alike at each start, so whoever is signed in to one stays so. */
export function keepSessions(state: State, file: string) {
  const { sessions } = state;
  const kept: Kept = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : [];
  const people = everybody(state);
  for (const [token, accountId, expiresAt] of kept) {
    const person = people.find(({ account }) => account.id === accountId);
    if (person) sessions.restore(token, person, expiresAt);
  }
  process.on('exit', () => {
    const all = sessions
      .all()
      .map(([token, { subject, expiresAt }]) => [token, subject.account.id, expiresAt]);
    writeFileSync(file, JSON.stringify(all), { mode: 0o600 });
  });
}
