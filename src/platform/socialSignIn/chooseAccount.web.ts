import { BuildConfig } from '@/foundation/config/BuildConfig';
import type { SocialAccount } from '@/records';
import type { SocialOutcome, SocialProof, SocialProvider } from './types';

const NAMES = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

const STYLES = {
  dialog:
    'width:250px;padding:20px;border:0;border-radius:12px;font:15px system-ui;box-shadow:0 4px 32px #0006',
  title: 'margin:0 0 12px;font-size:17px',
  choice:
    'display:block;width:100%;min-height:44px;margin-top:8px;padding:8px 12px;border:1px solid #ccc;' +
    'border-radius:8px;background:#fff;font:inherit;text-align:start;white-space:pre-line;cursor:pointer',
};

function proofOf(
  provider: SocialProvider,
  { token, email, firstName, lastName }: SocialAccount,
): SocialProof {
  const ofApple = provider === 'apple' && { appleJwtToken: token, firstName, lastName };
  return { credentials: { access_token: token, ...ofApple }, readEmail: async () => email };
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** Plays the provider's own window, which is no part of the app: it takes neither its look nor its language. */
export async function chooseAccount(provider: SocialProvider): Promise<SocialOutcome> {
  const response = await fetch(`${BuildConfig.BASE_URL}/dev/social/accounts?provider=${provider}`);
  if (!response.ok) return 'failed';
  const accounts: SocialAccount[] = await response.json();
  const choices: [label: string, outcome: SocialOutcome][] = [
    ...accounts.map((account): [string, SocialOutcome] => [
      `${account.firstName} ${account.lastName}\n${account.email}`,
      proofOf(provider, account),
    ]),
    ['Refuse the sign-in', 'refused'],
    ['Cancel', 'cancelled'],
  ];

  const title = `Sign in with ${NAMES[provider]}`;
  const dialog = Object.assign(element('dialog', STYLES.dialog), {
    dir: 'ltr',
    lang: 'en',
    ariaLabel: title,
  });
  dialog.append(element('h2', STYLES.title, title));
  let chosen: SocialOutcome = 'cancelled';
  for (const [label, outcome] of choices) {
    dialog.appendChild(element('button', STYLES.choice, label)).onclick = () => {
      chosen = outcome;
      dialog.close();
    };
  }
  document.body.appendChild(dialog).showModal();
  await new Promise((resolve) => (dialog.onclose = resolve));
  dialog.remove();
  return chosen;
}
