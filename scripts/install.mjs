// This runs before any package is installed, and on any Node.js: so it uses nothing but the oldest built-ins.
import { spawnSync } from 'child_process';
import { createHash } from 'crypto';
import { existsSync, readFileSync, writeFileSync } from 'fs';
import { stop } from './stop.mjs';

const STAMP = 'node_modules/.installed-from';

function checkNode() {
  const needed = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
  const rank = (version) => version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);
  if (rank(process.versions.node) < rank(needed)) {
    stop(
      `Vireta needs Node.js ${needed} or newer and this is ${process.versions.node}: install it from nodejs.org and try again.`,
    );
  }
}

/** Installs the packages unless they were installed from this very lock file. */
export function install() {
  checkNode();
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === lock) return;

  console.log('Installing the packages, which takes about a minute…');
  const npm = spawnSync('npm ci --include=dev --ignore-scripts --no-audit --no-fund --loglevel=error', {
    shell: true,
    encoding: 'utf8',
  });
  if (npm.status !== 0) {
    const offline = /ENOTFOUND|EAI_AGAIN|ECONN|ETIMEDOUT|ENETUNREACH|ENOTCACHED/.test(npm.stderr);
    stop(
      offline
        ? 'The packages could not be fetched: connect to the internet and try again.'
        : 'The packages could not be installed: run "npm ci" to see why.',
    );
  }
  writeFileSync(STAMP, lock);
}
