import { chromium } from 'playwright-core';
import { findBrowser } from '../../scripts/findBrowser.mjs';

/**
 * Chromium obeys only the last list of this kind. So this one
 * repeats what Playwright switches off and journeys need off.
 */
const SWITCHED_OFF = [
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  // These two draw the address bar's own pages, for every phone that a journey opens, at half a core each.
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxPopup',
];

export const launchBrowser = (...switches: string[]) =>
  chromium.launch({
    executablePath: findBrowser(),
    args: [
      `--disable-features=${SWITCHED_OFF.join(',')}`,
      // No request of a journey leaves this machine, and no packet of a call.
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost',
      '--allow-loopback-in-peer-connection',
      // A fake camera, slow enough for a busy machine, and a fake microphone that beeps.
      '--use-fake-device-for-media-stream=fps=10',
      ...switches,
    ],
  });
