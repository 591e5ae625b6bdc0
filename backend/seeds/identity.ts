import type { AccountId } from '@/records';
import { hashPassword } from '../model/passwords';
import { newAccount } from '../model/people';
import type { Account, Name } from '../model/State';

/** Hashing is slow on purpose, so each demo password is hashed once for all servers of a process. */
const hashes = new Map<string, string>();

export function demoHash(password: string) {
  const hash = hashes.get(password) ?? hashPassword(password);
  hashes.set(password, hash);
  return hash;
}

function split(fullName: string): Name {
  const [firstName = '', ...rest] = fullName.split(' ');
  return { firstName, lastName: rest.join(' ') };
}

/** The name in both scripts, and an account whose e-mail address follows from it. */
export function identity(id: AccountId, [en, ar]: readonly [string, string], account: Partial<Account>) {
  const name = { en: split(en), ar: split(ar) };
  const email = `${name.en.firstName}.${name.en.lastName}@example.com`.replaceAll(' ', '').toLowerCase();
  return { name, account: newAccount(id, { email, ...account }) };
}
