/** Prints what one dispatch costs through the whole store. It asserts nothing. */
import { startBackend } from '../../backend/startBackend';
import { launchBrowser } from '../../e2e/support/launchBrowser';

const DISPATCHES = 20_000;

const TIME_DISPATCHES = `(() => {
  const started = performance.now();
  for (let count = 0; count < ${DISPATCHES}; count++) vireta.store.dispatch({ type: 'SET_MAIN_BUTTON_VISIBLE', payload: count % 2 === 0 });
  return (performance.now() - started) / ${DISPATCHES};
})()`;

async function measure() {
  const [browser, backend] = await Promise.all([
    launchBrowser(),
    startBackend({ pageDirectory: process.env.PAGE ?? 'dist' }),
  ]);
  const page = await browser.newPage();
  await page.goto(`${backend.url}/?phone=bench`);
  await page.getByRole('heading').first().waitFor();
  console.log(`one dispatch  ${(await page.evaluate<number>(TIME_DISPATCHES)).toFixed(4)} ms`);
  await Promise.all([browser.close(), backend.close()]);
}

measure();
