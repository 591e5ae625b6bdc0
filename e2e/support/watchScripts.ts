import type { Page } from 'playwright-core';

const PACKAGE = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/;
const EXPORTED_SCREEN = /\be\.(\w+Screen)=/g;

/** How many characters of each package's source the scripts hold. */
async function packagesIn(scriptAddresses: string[]) {
  const sizes = new Map<string, number>();
  for (const address of scriptAddresses) {
    const sourceMap = await fetch(`${address}.map`);
    const { sources, sourcesContent } = (await sourceMap.json()) as Record<string, string[]>;
    for (const [index, file] of sources!.entries()) {
      const name = PACKAGE.exec(file)?.[1];
      if (name) sizes.set(name, (sizes.get(name) ?? 0) + (sourcesContent![index]?.length ?? 0));
    }
  }
  return sizes;
}

/**
 * Starts to watch; call it before the page loads. The function
 * that it gives tells what has been loaded and run since.
 */
export async function watchScripts(page: Page) {
  await page.coverage.startJSCoverage({ resetOnNavigation: false });
  return async () => {
    const scripts = (await page.coverage.stopJSCoverage()).filter(({ url }) => url.endsWith('.js'));
    // The bundler wraps each module as `__d(function (…) {…})`, and calls its exports `e`.
    const modulesRun = scripts.flatMap(({ source = '', functions }) =>
      functions
        .map(({ ranges }) => ranges[0]!)
        .filter(({ count, startOffset }) => count > 0 && source.endsWith('__d(', startOffset))
        .map(({ startOffset, endOffset }) => source.slice(startOffset, endOffset)),
    );
    return {
      packagesLoaded: await packagesIn(scripts.map(({ url }) => url)),
      screensRun: [...modulesRun.join().matchAll(EXPORTED_SCREEN)].map(([, name]) => name),
    };
  };
}
