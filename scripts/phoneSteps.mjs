/*
 * Builds stages for runSteps: plain objects that map the name of a step to its shell command.
 * Steps in one object run side by side, so a step that needs another's output belongs in a later
 * stage.
 */
import { availableParallelism } from 'node:os';
import { nodeTests, testsIn } from './steps.mjs';

const bundle = 'node --import tsx e2e/phones/build/bundle.ts';

/** Development bundles, since the tests in e2e/phones/roads need their warnings and module names. */
export const roadBundles = (platforms) =>
  Object.fromEntries(platforms.map((os) => [`${os} bundle`, `${bundle} ${os}`]));

export const releaseBundle = { 'android release bundle': `${bundle} android release` };

export const roadFiles = testsIn('e2e/phones/roads', '.road.ts');

/**
 * Leaves two cores free but runs at least two files at once: 8 cores give 6, and 2 cores still
 * give 2.
 */
export const roads = (files) => ({ roads: nodeTests(files, Math.max(2, availableParallelism() - 2)) });

export const hermesBundles = {
  'bundles compiled for Hermes': 'expo export --platform android --platform ios --output-dir .cache/phones',
};

export const nativeProjects = {
  'native projects': 'node --import tsx e2e/phones/build/generateProjects.ts',
  'native code generation':
    'node node_modules/react-native/scripts/generate-codegen-artifacts.js --path . --targetPlatform all --outputPath .cache/codegen',
};

export const nativeChecks = { 'native checks': nodeTests(testsIn('e2e/phones/checks', '.check.ts'), 2) };
