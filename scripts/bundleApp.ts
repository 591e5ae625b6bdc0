import { setTimeout as pause } from 'node:timers/promises';

const PROGRESS = /\{"done":\d+,"total":\d+,"percent":(\d+)\}/g;
const STEP = 10;

/** Waits for the development server and has it bundle the app, so that the page then opens at once. */
export async function bundleApp(address: string) {
  console.log('Bundling the app, which can take a minute or two the first time…');
  let page: Response | undefined;
  while (!(page = await fetch(address).catch(() => undefined))) await pause(300);
  const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
  if (!script) return;

  // With this header the bundler sends its progress ahead of the bundle.
  const { body } = await fetch(new URL(script.replace('lazy=true', 'lazy=false'), address), {
    headers: { accept: 'multipart/mixed' },
  });
  let told = 0;
  for await (const part of body ?? []) {
    const percent = Number([...Buffer.from(part).toString().matchAll(PROGRESS)].at(-1)?.[1] ?? 0);
    if (percent >= told + STEP) console.log(`  ${(told = percent - (percent % STEP))} %`);
  }
}
