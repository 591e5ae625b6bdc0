import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { jwtDecode } from 'jwt-decode';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { LangKey, LoginResponse } from '@/records';
import { startBackend, type Backend, type BackendOptions } from '../../backend/startBackend';
import { launchBrowser } from './launchBrowser';
import { Phone } from './Phone';

export interface Account {
  phone: string;
  password: string;
}

interface PhoneOptions {
  /** Starts with this account's session stored, and waits for its tabs. Without it, a guest's. */
  as?: Account;
  /** Starts with empty storage, and waits for nothing. */
  firstLaunch?: boolean;
  /** Further keys of the device's storage. */
  stored?: Record<string, string>;
  /** Added to the page's address, as in "&components". Nothing is waited for. */
  query?: string;
  /** Sits through a signed-in user's splash, which is otherwise passed at once. Nothing is waited for. */
  splash?: boolean;
  width?: number;
  height?: number;
  /** Runs before the page loads: the place to make requests fail. */
  before?: (page: Page) => Promise<unknown>;
}

export interface JourneyTools {
  language: LangKey;
  backend: Backend;
  openPhone(options?: PhoneOptions): Promise<Phone>;
  /** A request straight to the back end, as another device would send it. Without an account, a guest's. */
  api<Answer>(account: Account | undefined, method: string, path: string, body?: unknown): Promise<Answer>;
}

interface JourneyOptions extends Pick<BackendOptions, 'country' | 'extraDoctors'> {
  languages?: LangKey[];
  /** Uncaught errors in the page fail a journey, unless it causes them on purpose. */
  crashes?: boolean;
}

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

async function signIn(backend: Backend, { phone, password }: Account) {
  const body = JSON.stringify({ username: phone, password, version: '1.4.0', platform: 'android' });
  const response = await fetch(`${backend.url}/api/authenticate?role=ROLE_USER`, { method: 'POST', body });
  assert.equal(response.status, 200, `${phone} could not sign in`);
  return ((await response.json()) as LoginResponse).id_token;
}

async function storageFor(backend: Backend, language: LangKey, { as, firstLaunch, stored }: PhoneOptions) {
  if (firstLaunch) return [];
  const token = as && (await signIn(backend, as));
  const app = {
    lang: language,
    isAppOpenFirstTime: 'true',
    ...(token && { accountInfo: JSON.stringify(jwtDecode(token)) }),
    ...stored,
  };
  return [
    ...Object.entries(app).map(([key, value]) => ({ name: `test:app:${key}`, value })),
    ...(token ? [{ name: 'test:secure:authenticationToken', value: token }] : []),
  ];
}

/** A road that a user takes, once in each language, each time against a fresh back end. */
export function journey(
  name: string,
  road: (tools: JourneyTools) => Promise<void>,
  options: JourneyOptions = {},
) {
  for (const language of options.languages ?? (['en', 'ar'] as const)) {
    test(`${name} (${language})`, { timeout: 180_000 }, async () => {
      const backend = await startBackend({
        pageDirectory: process.env.PAGE ?? 'dist',
        country: options.country,
        extraDoctors: options.extraDoctors,
      });
      const contexts: BrowserContext[] = [];
      const uncaught: string[] = [];

      async function openPhone(phoneOptions: PhoneOptions = {}) {
        const { as, firstLaunch, splash, query = '', width = 390, height = 844, before } = phoneOptions;
        const localStorage = await storageFor(backend, language, phoneOptions);
        const context = await (
          await (browser ??= launchBrowser())
        ).newContext({
          viewport: { width, height },
          locale: language,
          timezoneId: 'Africa/Tripoli',
          storageState: { cookies: [], origins: [{ origin: backend.url, localStorage }] },
        });
        contexts.push(context);
        context.setDefaultTimeout(20_000);
        const page = await context.newPage();
        page.on('pageerror', (error) => uncaught.push(error.stack ?? error.message));
        await before?.(page);
        await page.goto(`${backend.url}/?phone=test${splash ? '' : '&skipSplash'}${query}`);
        const phone = new Phone(page, language);
        if (!firstLaunch && !splash && !query)
          await phone.tab(as ? 'Screen:home' : 'settingsScreen:account').waitFor();
        return phone;
      }

      async function api<Answer>(account: Account | undefined, method: string, path: string, body?: unknown) {
        const headers = account && { Authorization: `Bearer ${await signIn(backend, account)}` };
        const response = await fetch(backend.url + path, { method, headers, body: JSON.stringify(body) });
        return (await response.json()) as Answer;
      }

      try {
        await road({ language, backend, openPhone, api });
        if (!options.crashes) assert.deepEqual(uncaught, []);
      } catch (error) {
        const picture = `.cache/failures/${name.replace(/\W+/g, '-')}-${language}.png`;
        await contexts
          .at(-1)
          ?.pages()[0]
          ?.screenshot({ path: picture })
          .catch(() => {});
        console.error(`The last screen is in ${picture}`, ...uncaught);
        throw error;
      } finally {
        await Promise.all(contexts.map((context) => context.close()));
        await backend.close();
      }
    });
  }
}
