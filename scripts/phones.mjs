/*
 * Runs the phone tests. Without arguments it goes through every stage; with names it makes the
 * road bundles and runs the roads only. A name is either a platform, which limits the bundles, or
 * a road file, which limits the roads.
 */
import { install } from './install.mjs';
import { stop } from './stop.mjs';

install();
const { basename } = await import('node:path');
const { hermesBundles, nativeChecks, nativeProjects, roadBundles, roadFiles, roads } =
  await import('./phoneSteps.mjs');

const PLATFORMS = ['android', 'ios'];

/**
 * Compares names without folder and ending, so a short name or a full path will do.
 */
const roadFile = (name) =>
  roadFiles.find((file) => basename(file, '.road.ts') === basename(name, '.road.ts')) ??
  stop(`"${name}" is neither android, ios, nor one of the files in e2e/phones/roads/.`);

const names = process.argv.slice(2);
const platforms = names.filter((name) => PLATFORMS.includes(name));
const files = names.filter((name) => !PLATFORMS.includes(name)).map(roadFile);
// PHONE_OS must be set before runSteps.mjs loads, which copies the environment for its steps.
if (platforms.length === 1) process.env.PHONE_OS = platforms[0];
const { runSteps } = await import('./runSteps.mjs');

if (names.length) {
  await runSteps(
    roadBundles(platforms.length ? platforms : PLATFORMS),
    roads(files.length ? files : roadFiles),
  );
} else {
  await runSteps(
    roadBundles(PLATFORMS),
    { ...roads(roadFiles), ...hermesBundles, ...nativeProjects },
    nativeChecks,
  );
}
