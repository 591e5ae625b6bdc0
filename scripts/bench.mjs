import { spawnSync } from 'child_process';
import { install } from './install.mjs';

install();
const { installBrowser } = await import('./installBrowser.mjs');
const { runSteps } = await import('./runSteps.mjs');
const { emptyPage, page } = await import('./steps.mjs');
installBrowser();
await runSteps(page, emptyPage);
process.exitCode ||= spawnSync(process.execPath, ['--import', 'tsx', 'scripts/bench/measure.ts'], {
  stdio: 'inherit',
}).status;
