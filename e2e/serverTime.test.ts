import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails, withoutPushes } from './support/appointmentPages';
import { holdNext } from './support/holdNext';
import { journey } from './support/journey';

/** A phone whose clock is so many hours off, until `hoursOff` is set anew. */
const hoursOff = (hours: number) => async (page: Page) => {
  await withoutPushes(page);
  await page.addInitScript(`{
    globalThis.hoursOff = ${hours};
    const phones = Date;
    const now = phones.now.bind(phones);
    phones.now = () => now() + hoursOff * 3_600_000;
    Date = new Proxy(phones, {
      construct: (target, given) => Reflect.construct(target, given.length ? given : [phones.now()]),
    });
  }`);
};

journey('a visit that is on can be joined from phones whose clocks are off', async ({ openPhone }) => {
  for (const [account, hours] of [
    [demoAccounts.patient, 3],
    [demoAccounts.doctor, -26],
  ] as const) {
    const phone = await openPhone({ as: account, before: hoursOff(hours) });
    await phone.joinButton().waitFor();
    await openDetails(phone, 1001);
    await phone.joinButton().waitFor();

    // The phone sets its clock right, and the server takes its time to confirm it.
    const question = await holdNext(phone.page, /conversion\/rate/);
    await phone.page.evaluate('hoursOff = 0');
    const asked = await question.request;
    await phone.page.waitForTimeout(1500);
    assert.ok(await phone.joinButton().isVisible());
    await asked.continue();
    await phone.page.waitForTimeout(1500);
    assert.ok(await phone.joinButton().isVisible());
  }
});
