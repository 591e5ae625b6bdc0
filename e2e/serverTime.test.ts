import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { demoAccounts } from '../backend/demoAccounts';
import { openDetails, withoutPushes } from './support/appointmentPages';
import { journey } from './support/journey';
import { setInBackground } from './support/notificationTray';

/** Sets the phone's clock wrong by this number of hours. The journey can set `hoursOff` anew in the page. */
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

journey('a patient and a doctor can join a visit though their clocks are wrong', async ({ openPhone }) => {
  for (const [account, hours] of [
    [demoAccounts.patient, 3],
    [demoAccounts.doctor, -26],
  ] as const) {
    const phone = await openPhone({ as: account, before: hoursOff(hours) });
    await phone.joinButton().waitFor();
    await openDetails(phone, 1001);
    await phone.joinButton().waitFor();

    // The user leaves the app to set the phone's clock right.
    await setInBackground(phone.page, true);
    await phone.page.evaluate('hoursOff = 0');
    const answer = phone.page.waitForResponse(/\/api\//);
    await setInBackground(phone.page, false);
    await answer;
    await phone.page.waitForTimeout(1500);
    assert.ok(await phone.joinButton().isVisible());
  }
});
