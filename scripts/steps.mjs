/*
 * Holds the shell commands of the checks, the page build and the journeys, as stages for runSteps.
 * The test files are looked up while this module loads, relative to the working directory, which
 * must be the root of the project.
 */
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';

/**
 * The listing is recursive and gives paths relative to the folder, so the folder is put back in
 * front.
 */
export const testsIn = (folder, ending = '.test.ts') =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith(ending))
    .map((file) => `${folder}/${file}`);

export const nodeTests = (files, atOnce) =>
  `node --import tsx --test --test-reporter=spec --test-concurrency=${atOnce} ${files.join(' ')}`;

export const checks = {
  'types, phones': 'tsc -p tsconfig.json',
  'types, browser': 'tsc -p tsconfig.web.json',
  lint: 'eslint . --max-warnings 0 --cache --cache-location .cache/eslint',
  format: 'prettier --check . --cache --cache-location .cache/prettier',
  'import rules': 'depcruise index.ts src backend e2e',
  'unused code': 'knip --no-progress',
  'unit tests': 'jest --silent --maxWorkers=50%',
  'back-end tests': nodeTests(testsIn('backend'), 2),
};

// The source maps tell the start-up journey which packages a script holds.
export const page = { 'built page': 'expo export --platform web --source-maps --output-dir dist' };

/**
 * The default ending leaves out the .road.ts and .check.ts files under e2e/phones.
 */
export const journeyFiles = testsIn('e2e');

/**
 * Two cores stay free for the browsers and servers, though two files run at once even on a small
 * machine.
 */
export const journeys = (files) => ({ journeys: nodeTests(files, Math.max(2, availableParallelism() - 2)) });

export const emptyPage = {
  'empty page':
    'expo export:embed --platform web --dev false --minify true --entry-file scripts/bench/emptyPage.tsx --bundle-output .cache/empty/page.js',
};
