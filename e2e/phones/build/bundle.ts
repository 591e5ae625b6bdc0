/**
 * Usage: bundle.ts android|ios [release]. Writes the app's bundle for the phone tests, and beside it a list of
 * the native modules and views that its packages bring.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import type { Os } from '../Os';
import { buildValues } from './buildValues';
import { bundleFile, FOLDER, modulesRunFile, offerFile } from './files';
import { readOffer } from './readOffer';

const os = process.argv[2] as Os;
const release = process.argv[3] === 'release';

mkdirSync(FOLDER, { recursive: true });

execFileSync(
  process.execPath,
  [
    ...['node_modules/expo/bin/cli', 'export:embed', '--platform', os, '--entry-file', 'index.ts'],
    ...['--dev', String(!release), '--minify', 'false', '--unstable-transform-profile', 'hermes-stable'],
    ...['--bundle-output', bundleFile(os, release)],
  ],
  {
    stdio: 'inherit',
    env: { ...process.env, ...buildValues, EXPO_NO_DOTENV: '1' },
  },
);
writeFileSync(offerFile(os), JSON.stringify(readOffer(os)));
writeFileSync(modulesRunFile(os), '');
