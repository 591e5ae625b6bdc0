/*
 * Reads heap size and DOM counters over a DevTools session, after a forced collection.
 */
import type { Page } from 'playwright-core';

/** What the page holds once its garbage is collected. */
export async function measureMemory(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { nodes, jsEventListeners: listeners } = await devTools.send('Memory.getDOMCounters');
  // Bytes become megabytes with one decimal: 12,345,678 gives 123 tenths, so 12.3.
  return { megabytes: Math.round(usedSize / 1e5) / 10, nodes, listeners };
}
