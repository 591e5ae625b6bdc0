import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { FOLDER } from '../build/files';

const BUNDLE = `${FOLDER}/values.js`;

/** Bundles the settings alone for a release, by the native build's command and with the cache that all bundles share. */
function bundleFor(address: string) {
  execFileSync(
    process.execPath,
    [
      ...['node_modules/expo/bin/cli', 'export:embed', '--platform', 'android', '--dev', 'false'],
      ...['--entry-file', 'src/foundation/config/BuildConfig.ts', '--bundle-output', BUNDLE, '--reset-cache'],
    ],
    {
      stdio: 'ignore',
      env: { ...process.env, CI: '1', EXPO_NO_DOTENV: '1', EXPO_PUBLIC_BASE_URL: address },
    },
  );
  return readFileSync(BUNDLE, 'utf8');
}

test('a release bundle holds the server of its own build, not of the last one', () => {
  for (const address of ['https://staging.test', 'https://patients.test'])
    assert.ok(bundleFor(address).includes(address), address);
});
