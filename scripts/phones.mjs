import { install } from './install.mjs';

install();
const { runSteps } = await import('./runSteps.mjs');
const { nativeProjects, phoneBundles } = await import('./steps.mjs');
await runSteps(phoneBundles, nativeProjects);
