/*
 * Looks for a browser before the journeys run, and tries apt-get only if there is none and the
 * user is root.
 */
import { spawnSync } from 'node:child_process';
import { findBrowser } from './findBrowser.mjs';
import { stop } from './stop.mjs';

export function installBrowser() {
  if (findBrowser()) return;
  if (process.env.CHROMIUM_PATH)
    stop('CHROMIUM_PATH names no file: point it at Chromium or Chrome, or unset it.');
  if (process.getuid?.() === 0) {
    console.log('Installing Chromium…');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    spawnSync('apt-get update && apt-get install -y chromium fonts-noto-color-emoji', {
      shell: true,
      stdio: 'ignore',
      env,
    });
  }
  // The exit code of apt-get goes unread: this second look decides whether a browser is there.
  if (!findBrowser())
    stop('No browser was found: install Chromium or Chrome, or set CHROMIUM_PATH to where it is.');
}
