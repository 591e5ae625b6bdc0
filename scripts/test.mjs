import { install } from './install.mjs';

install();
const { installBrowser } = await import('./installBrowser.mjs');
const { runSteps } = await import('./runSteps.mjs');
const { checks, journeys, page } = await import('./steps.mjs');
installBrowser();
await runSteps(checks, page, journeys);
