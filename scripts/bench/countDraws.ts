/**
 * Prints how many components Android's release bundle draws, and draws again, until the first page shows and as
 * each tab opens: figures that no busy machine can change. It asserts nothing.
 */
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import { demoAccounts } from '../../backend/demoAccounts';
import { startBackend } from '../../backend/startBackend';
import { PlayedPhone } from '../../e2e/phones/PlayedPhone';
import type { Account } from '../../e2e/support/apiOf';
import { storageFor } from '../../e2e/support/storageFor';
import { textsIn } from '../../e2e/support/texts';
import { watchDraws } from './watchDraws';

const SETTLED_MS = 2000;

async function countFor(
  who: string,
  [first, ...others]: [TranslationKey, ...TranslationKey[]],
  as?: Account,
) {
  const backend = await startBackend();
  const phone = new PlayedPhone({
    os: 'android',
    language: 'ar',
    backendUrl: backend.url,
    storage: await storageFor(backend, 'ar', { as }),
    release: true,
  });
  const { take, ...globals } = watchDraws();
  phone.app.globals = globals;

  async function report(page: string) {
    await phone.wait(SETTLED_MS);
    const drawn = take();
    console.log(`${`${who}, ${page}`.padEnd(28)} ${drawn.first} components drawn, ${drawn.again} redrawn`);
  }

  phone.app.start();
  await phone.tab(first).waitFor();
  await report('the start');
  for (const tab of others) {
    await phone.tab(tab).click();
    await report(textsIn('en')(tab));
  }
  await backend.close();
}

async function countDraws() {
  await countFor('guest', ['settingsScreen:account', 'Screen:book', 'loginScreen:help']);
  for (const [who, centre] of [
    ['patient', 'Screen:book'],
    ['doctor', 'Appoinments:myClinic'],
  ] as const)
    await countFor(
      who,
      ['Screen:home', 'Screen:offers', centre, 'loginScreen:help', 'Screen:more'],
      demoAccounts[who],
    );
}

countDraws();
