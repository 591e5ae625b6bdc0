import type { Page } from 'playwright-core';

/**
 * Plays the text size of a phone's system, which a browser lacks. As on a phone, the size and line height of each text
 * grow by the factor, up to the limit that the text itself sets, and the app can read the factor. The function that it
 * gives reports a fault if the app reads the size from elsewhere.
 */
export async function playTextSize(page: Page, factor: number) {
  await page.addInitScript(`(() => {
    const { insertRule } = CSSStyleSheet.prototype;
    CSSStyleSheet.prototype.insertRule = function (rule, place) {
      const size = /(font|font-size|line-height):([\\d.]+px)/g;
      return insertRule.call(this, rule.replace(size, '$1:calc($2 * var(--growth, ${factor}))'), place);
    };

    const keepLimits = (part) => {
      for (; part; part = part.sibling) {
        const { allowFontScaling, maxFontSizeMultiplier } = part.memoizedProps ?? {};
        const limit = allowFontScaling === false ? 1 : maxFontSizeMultiplier;
        if (limit) {
          let text = part;
          while (text && !(text.stateNode instanceof Element)) text = text.child;
          text?.stateNode.style.setProperty('--growth', Math.min(limit, ${factor}));
        }
        keepLimits(part.child);
      }
    };
    // React tells its developer tools of everything that it has drawn.
    globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true,
      inject() {},
      onCommitFiberUnmount() {},
      onCommitFiberRoot: (renderer, root) => keepLimits(root.current),
    };
  })()`);
  let isTold = false;
  await page.route(/\/index-\w+\.js$/, async (route) => {
    const script = await (await route.fetch()).text();
    const body = script.replaceAll('fontScale:1,', `fontScale:${factor},`);
    isTold ||= body !== script;
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  return async () => (isTold ? [] : ['The app reads the text size from elsewhere.']);
}
