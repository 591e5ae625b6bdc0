import { spawnSync } from 'child_process';
import { install } from './install.mjs';

install();
const { installBrowser } = await import('./installBrowser.mjs');
const { runSteps } = await import('./runSteps.mjs');
const { emptyPage, page } = await import('./steps.mjs');
const { releaseBundle } = await import('./phoneSteps.mjs');
installBrowser();
await runSteps(page, emptyPage, releaseBundle);
for (const measure of [
  'startUp',
  'dispatch',
  'calendarMonth',
  'longChat',
  'videoCall',
  'signOuts',
  'countDraws',
].map((name) => `scripts/bench/${name}.ts`))
  if (spawnSync(process.execPath, ['--import', 'tsx', measure], { stdio: 'inherit' }).status !== 0)
    process.exitCode = 1;
