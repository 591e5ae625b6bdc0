import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { LangKey } from '@/records';
import { startBackend, type Backend, type BackendOptions } from '../../backend/startBackend';
import { apiOf, type Api } from './apiOf';
import { WATCH_CALLS } from './CallWindow';
import { launchBrowser } from './launchBrowser';
import { Phone } from './Phone';
import { playTextSize } from './playTextSize';
import { storageFor, type StorageOptions } from './storageFor';
import { watchTexts } from './watchTexts';
import { withinTime } from './withinTime';

export type { Account } from './apiOf';

interface PhoneOptions extends StorageOptions {
  /** Added to the page's address, as in "&components". `openPhone` then does not wait for any page. */
  query?: string;
  /** Shows a signed-in user's splash, which is otherwise skipped. `openPhone` then does not wait for any page. */
  splash?: boolean;
  width?: number;
  height?: number;
  /** The time zone of the phone; Libya's if it is left out. */
  timezoneId?: string;
  /** The text size that is set in the phone's system. The journey fails if a text cannot be read whole at this size. */
  textSize?: number;
  /** What the app may use in a call; `[]` refuses both. See `CallWindow`. */
  media?: ('camera' | 'microphone')[];
  /** Runs before the page loads: the place to make requests fail. */
  before?: (page: Page) => Promise<unknown>;
}

export interface JourneyTools {
  language: LangKey;
  backend: Backend;
  openPhone(options?: PhoneOptions): Promise<Phone>;
  api: Api;
}

interface JourneyOptions extends Pick<
  BackendOptions,
  'country' | 'extraDoctors' | 'extraAppointments' | 'extraMessages'
> {
  languages?: LangKey[];
  /**
   * The back end answers as fully in Arabic as in English: for
   * a journey that needs texts which a server may leave out.
   */
  wholeAnswers?: boolean;
  /** The journey causes uncaught errors on purpose. Any other journey fails on them. */
  crashes?: boolean;
  /** The time for the whole journey in one language. Every step keeps its own limit of 20 seconds. */
  minutes?: number;
}

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

/**
 * Chromium starts to intercept a moment after `route` has resolved, and a key press can overtake it: the request
 * that was to fail then reaches the server. A route that matches nothing keeps the interception on from the start.
 * The page has such a route too, because the requests that a journey holds are let go when the page's last route ends.
 */
const keepIntercepting = (target: BrowserContext | Page) => target.route(/^$/, (route) => route.continue());

/** A test that uses the app as people do. It runs once in each language, each time against a fresh back end. */
export function journey(
  name: string,
  steps: (tools: JourneyTools) => Promise<void>,
  options: JourneyOptions = {},
) {
  for (const language of options.languages ?? (['en', 'ar'] as const)) {
    test(`${name} (${language})`, { timeout: (options.minutes ?? 3) * 60_000 }, async (runner) => {
      const backend = await startBackend({
        pageDirectory: process.env.PAGE ?? 'dist',
        country: options.country,
        extraDoctors: options.extraDoctors,
        extraAppointments: options.extraAppointments,
        extraMessages: options.extraMessages,
        isMeagre: language === 'ar' && !options.wholeAnswers,
      });
      const contexts: BrowserContext[] = [];
      const uncaught: string[] = [];
      const textWatches: (() => Promise<string[]>)[] = [];

      async function openPhone(phoneOptions: PhoneOptions = {}) {
        const {
          as,
          firstLaunch,
          splash,
          query = '',
          width = 390,
          height = 844,
          timezoneId = 'Africa/Tripoli',
          textSize,
          media,
          before,
        } = phoneOptions;
        const localStorage = Object.entries(await storageFor(backend, language, phoneOptions)).flatMap(
          ([shelf, stored]) =>
            Object.entries(stored).map(([key, value]) => ({ name: `test:${shelf}:${key}`, value })),
        );
        const context = await (
          await (browser ??= launchBrowser())
        ).newContext({
          viewport: { width, height },
          locale: language,
          timezoneId,
          permissions: media,
          storageState: { cookies: [], origins: [{ origin: backend.url, localStorage }] },
        });
        contexts.push(context);
        context.setDefaultTimeout(20_000);
        await keepIntercepting(context);
        const page = await context.newPage();
        await keepIntercepting(page);
        page.on('pageerror', (error) => uncaught.push(error.stack || `${error.name}: ${error.message}`));
        if (media) await page.addInitScript(WATCH_CALLS);
        if (textSize) {
          textWatches.push(await playTextSize(page, textSize), await watchTexts(page));
        }
        await before?.(page);
        await page.goto(`${backend.url}/?phone=test${splash ? '' : '&skipSplash'}${query}`);
        const phone = new Phone(page, language);
        if (!firstLaunch && !splash && !query)
          await phone.tab(as ? 'Screen:home' : 'settingsScreen:account').waitFor();
        return phone;
      }

      try {
        await withinTime(steps({ language, backend, openPhone, api: apiOf(backend) }), runner);
        if (!options.crashes) assert.deepEqual(uncaught, []);
        for (const faults of textWatches) assert.deepEqual(await faults(), []);
      } catch (error) {
        const folder = `.cache/failures/${name.replace(/\W+/g, '-')}-${language}`;
        for (const [index, context] of contexts.entries())
          await context
            .pages()[0]
            ?.screenshot({ path: `${folder}/${index + 1}.png` })
            .catch(() => {});
        console.error(`The last screen of each phone is in ${folder}`, ...uncaught);
        throw error;
      } finally {
        await Promise.all(contexts.map((context) => context.close()));
        await backend.close();
      }
    });
  }
}
