/** Prints what a conversation of 10,000 messages costs, and how soon a new one shows in the other window. It asserts nothing. */
import { demoAccounts } from '../../backend/demoAccounts';
import { seededChannelUrl } from '../../backend/seeds/seedChats';
import { startBackend } from '../../backend/startBackend';
import { ChatPage } from '../../e2e/support/ChatPage';
import { launchBrowser } from '../../e2e/support/launchBrowser';
import { measureMemory } from '../../e2e/support/measureMemory';
import { openWindow } from './openWindow';

const MESSAGES = 10_000;
const SEEDED = 45;
const RUNS = 21;
const HELD = `vireta.store.getState().openChatsReducer.chats['${seededChannelUrl(1001)}'].messages`;
const LIST = `document.querySelector('[role=list][aria-label=Messages]')`;

/** Scrolls back a screen at each frame, and asks for the earlier messages whenever it has reached the button. */
const pageBackTo = (count: number) => `(async () => {
  const list = ${LIST};
  while (${HELD}.length < ${count}) {
    list.scrollTop += list.clientHeight;
    if (list.scrollTop + list.clientHeight > list.scrollHeight - 50)
      list.querySelector('[aria-label="Load earlier messages"]')?.click();
    await new Promise(requestAnimationFrame);
  }
})()`;

/** Counts the rows that are drawn from now on: only the drawing of a row reads a message's text. */
const COUNT_DRAWINGS = `globalThis.drawings = 0;
  for (const message of ${HELD}) {
    const { text } = message;
    Object.defineProperty(message, 'text', { get: () => (drawings++, text) });
  }`;

const whenShown = (text: string) => `void (globalThis.shownAt = new Promise((resolve) => {
  const list = ${LIST};
  const watcher = new MutationObserver(() => {
    if (!list.textContent.includes(${JSON.stringify(text)})) return;
    watcher.disconnect();
    requestAnimationFrame(() => resolve(Date.now()));
  });
  watcher.observe(list, { childList: true, subtree: true });
}))`;

const PRESS_SEND = `(() => {
  const pressedAt = Date.now();
  document.querySelector('[aria-label=Send]').click();
  return pressedAt;
})()`;

async function measure() {
  const [browser, backend] = await Promise.all([
    launchBrowser(),
    startBackend({ pageDirectory: process.env.PAGE ?? 'dist', extraMessages: MESSAGES - SEEDED }),
  ]);
  async function openChat(as: typeof demoAccounts.patient) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const chat = await new ChatPage(await openWindow(page, backend, as)).open(1001);
    await chat.field().waitFor();
    await chat.rows('See you in the call.').waitFor();
    return { chat, page };
  }
  const [reader, writer] = [await openChat(demoAccounts.patient), await openChat(demoAccounts.doctor)];

  for (const count of [100, 1000, 5000, MESSAGES]) {
    await reader.page.evaluate(pageBackTo(count));
    const { megabytes, nodes } = await measureMemory(reader.page);
    console.log(`chat, paged back ${String(count).padEnd(5)} ${megabytes} MB, ${nodes} nodes`);
  }

  await reader.page.evaluate(`${LIST}.scrollTop = 0`);
  await reader.chat.rows('See you in the call.').waitFor();
  // A list goes on drawing rows after its first ones.
  await reader.page.waitForTimeout(2000);
  await reader.page.evaluate(COUNT_DRAWINGS);
  const delays: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const text = `Measure ${run}.`;
    await writer.chat.field().fill(text);
    await reader.page.evaluate(whenShown(text));
    await reader.page.waitForTimeout(300);
    const pressedAt = await writer.page.evaluate<number>(PRESS_SEND);
    delays.push((await reader.page.evaluate<number>('shownAt')) - pressedAt);
  }
  delays.sort((a, b) => a - b);
  console.log(
    `new message   in the other window after ${delays[RUNS >> 1]} ms, at worst ${delays.at(-1)} ms`,
  );
  console.log(
    `              old rows drawn again by ${RUNS} of them: ${await reader.page.evaluate('drawings')}`,
  );
  await Promise.all([browser.close(), backend.close()]);
}

measure();
