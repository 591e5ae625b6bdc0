import { appendFileSync } from 'node:fs';
import { test } from 'node:test';
import type { LangKey } from '@/records';
import { startBackend, type Backend } from '../../backend/startBackend';
import { apiOf, type Api } from '../support/apiOf';
import { storageFor, type StorageOptions } from '../support/storageFor';
import { withinTime } from '../support/withinTime';
import { modulesRunFile } from './build/files';
import type { Os } from './Os';
import { PlayedPhone } from './PlayedPhone';

const LANGUAGES: Record<Os, LangKey> = { android: 'ar', ios: 'en' };

const HARMLESS = [
  // The tabs and the first pages of their stacks share names.
  /^console.warn: Found screens with the same name nested/,
  // Android's half of the support chat sends its events without these two methods.
  /^console.warn: `new NativeEventEmitter\(\)` .* `(addListener|removeListeners)` method/,
];

interface PhoneOptions extends StorageOptions {
  /** Runs before the app starts. */
  before?: (phone: PlayedPhone) => void;
}

export interface RoadTools {
  os: Os;
  language: LangKey;
  backend: Backend;
  api: Api;
  openPhone(options?: PhoneOptions): Promise<PlayedPhone>;
}

interface RoadOptions {
  only?: Os;
  /**
   * The faults that the road causes on purpose. A warning is a
   * fault too: the files in `platform/` tell of a failure by one.
   */
  causes?: RegExp[];
}

const faultsOn = ({ faults, app }: PlayedPhone, allowed: RegExp[]) =>
  [...faults]
    .filter(([text]) => !allowed.some((pattern) => pattern.test(text)))
    .map(([text, screen]) => `On ${screen}: ${app.bundle.withSources(text.slice(0, 1200))}`);

/** A test that uses the app in its real bundles: Android in Arabic and iOS in English, each against a fresh back end. */
export function road(
  name: string,
  walk: (tools: RoadTools) => Promise<void>,
  { only, causes = [] }: RoadOptions = {},
) {
  for (const [os, language] of Object.entries(LANGUAGES) as [Os, LangKey][]) {
    if ([only, process.env.PHONE_OS].some((wanted) => wanted && wanted !== os)) continue;

    test(`${name} (${os})`, { timeout: 300_000 }, async (runner) => {
      const backend = await startBackend();
      const phones: PlayedPhone[] = [];
      // The runner's own listener would end the road without naming the screen.
      process.removeAllListeners('unhandledRejection');
      process.on('unhandledRejection', (thrown) => phones.at(-1)?.device.uncaught(thrown));

      async function openPhone(options: PhoneOptions = {}) {
        const storage = await storageFor(backend, language, options);
        const phone = new PlayedPhone({ os, language, backendUrl: backend.url, storage });
        phones.push(phone);
        options.before?.(phone);
        phone.app.start();
        if (!options.firstLaunch)
          await phone.tab(options.as ? 'Screen:home' : 'settingsScreen:account').waitFor();
        return phone;
      }

      const walked = walk({ os, language, backend, api: apiOf(backend), openPhone });
      const ending = await withinTime(walked, runner).then(
        () => [],
        (error: Error) => [error.stack ?? error.message],
      );
      await backend.close();

      for (const { app } of phones)
        appendFileSync(modulesRunFile(os), `${[...app.bundle.hasRun].join('\n')}\n`);
      const faults = [...phones.flatMap((phone) => faultsOn(phone, [...HARMLESS, ...causes])), ...ending];
      if (faults.length) throw new Error(faults.join('\n\n'));
    });
  }
}
