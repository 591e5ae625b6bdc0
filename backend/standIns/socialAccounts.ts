/** Plays the account chooser of Google, Facebook and Apple alike. */
import type { SocialAccount } from '@/records';
import { resource } from '../http/resource';
import { HOUR } from '../model/time';
import { writeToken } from '../model/Tokens';

export const socialAccounts = resource();

/** The first two have an account here, the third has none yet. */
const CONFIRMED = [
  { email: 'karim.trabelsi@example.com', firstName: 'Karim', lastName: 'Trabelsi' },
  { email: 'amal.bensalem@example.com', firstName: 'Amal', lastName: 'Ben Salem' },
  { email: 'rania.haddad@example.com', firstName: 'Rania', lastName: 'Haddad' },
];

/** Yousef's sign-in is refused. He has an account, so the app lets him try, but his token was never issued here. */
const REFUSED = { email: 'yousef.mahdi@example.com', firstName: 'Yousef', lastName: 'Mahdi (refused)' };

socialAccounts.get('/dev/social/accounts', (c) =>
  c.json<SocialAccount[]>([
    ...CONFIRMED.map((person) => ({
      ...person,
      token: c.var.state.socialTokens.issue(person, HOUR, { email: person.email }),
    })),
    { ...REFUSED, token: writeToken({ email: REFUSED.email }, HOUR) },
  ]),
);
