/*
 * Installs the packages if need be, then runs the checks as a single stage.
 */
import { install } from './install.mjs';

install();
const { runSteps } = await import('./runSteps.mjs');
const { checks } = await import('./steps.mjs');
await runSteps(checks);
