import type { Page } from 'playwright-core';
import type { Backend } from '../../backend/startBackend';
import type { Account } from '../../e2e/support/apiOf';
import { Phone } from '../../e2e/support/Phone';
import { storageFor, type StorageOptions } from '../../e2e/support/storageFor';

/** Loads the app into the page, in English, signed in and on its home tab. */
export async function openWindow(
  page: Page,
  backend: Backend,
  as: Account,
  stored?: StorageOptions['stored'],
) {
  const phone = new Phone(page, 'en');
  for (const [shelf, entries] of Object.entries(await storageFor(backend, 'en', { as, stored })))
    for (const [key, value] of Object.entries(entries))
      await page.addInitScript(`localStorage['bench:${shelf}:${key}'] = ${JSON.stringify(value)}`);
  await page.goto(`${backend.url}/?phone=bench&skipSplash`);
  await phone.tab('Screen:home').waitFor();
  return phone;
}
