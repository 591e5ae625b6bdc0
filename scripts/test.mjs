/*
 * Runs the checks, builds the page and then runs the journeys. If journeys are named, the checks
 * are skipped, but the page is still built.
 */
import { install } from './install.mjs';
import { stop } from './stop.mjs';

install();
const { basename } = await import('node:path');
const { installBrowser } = await import('./installBrowser.mjs');
const { runSteps } = await import('./runSteps.mjs');
const { checks, journeyFiles, journeys, page } = await import('./steps.mjs');

/** Finds a journey file by its short name too: "booking" for "e2e/booking.test.ts". */
const journeyFile = (name) =>
  journeyFiles.find((file) => basename(file, '.test.ts') === basename(name, '.test.ts')) ??
  stop(`"${name}" is no journey file: name one of those in e2e/.`);

/**
 * Names are resolved before the browser is installed, so a mistyped one stops the command at once.
 */
const chosen = process.argv.slice(2).map(journeyFile);
installBrowser();
if (chosen.length) await runSteps(page, journeys(chosen));
else await runSteps(checks, page, journeys(journeyFiles));
