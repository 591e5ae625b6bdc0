import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';

const testsIn = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => `${folder}/${file}`);

const nodeTests = (files, atOnce) =>
  `node --import tsx --test --test-reporter=spec --test-concurrency=${atOnce} ${files.join(' ')}`;

export const checks = {
  'types, phones': 'tsc -p tsconfig.json',
  'types, browser': 'tsc -p tsconfig.web.json',
  lint: 'eslint . --max-warnings 0 --cache --cache-location .cache/eslint',
  format: 'prettier --check . --cache --cache-location .cache/prettier',
  'import rules': 'depcruise index.ts src backend e2e',
  'unit tests': 'jest --silent --maxWorkers=50%',
  'back-end tests': nodeTests(testsIn('backend'), 2),
};

export const page = { 'built page': 'expo export --platform web --output-dir dist' };

export const journeyFiles = testsIn('e2e');

export const journeys = (files) => ({ journeys: nodeTests(files, Math.max(2, availableParallelism() - 2)) });

export const phoneBundles = {
  'Android and iOS bundles': 'expo export --platform android --platform ios --output-dir .cache/phones',
};

export const nativeProjects = { 'native projects': 'expo prebuild --clean --no-install' };

export const emptyPage = {
  'empty page':
    'expo export:embed --platform web --dev false --minify true --entry-file scripts/bench/emptyPage.tsx --bundle-output .cache/empty/page.js',
};
