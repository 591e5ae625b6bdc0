import { chromium } from 'playwright-core';
import { findBrowser } from '../../scripts/findBrowser.mjs';

export const launchBrowser = () =>
  chromium.launch({
    executablePath: findBrowser(),
    // No request of a journey leaves this machine.
    args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost'],
  });
