/*
 * Gives a browser fixed platform values, and restarts by reloading the page.
 */
import { version } from '../../../package.json';
import type { Device } from './types';

export const device: Device = {
  os: 'android',
  platformCode: 2,
  appVersion: version,
  restartApp: () => window.location.reload(),
  hideSplash() {},
};
