import assert from 'node:assert/strict';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road('a guest sees a notice while the network is lost', async ({ openPhone }) => {
  const phone = await openPhone();
  phone.sdks.netInfo.report(false);
  await phone.see('Generic:noInternet');
  phone.sdks.netInfo.report(true);
  await phone.gone('Generic:noInternet');
});

road('a promotion link leads a guest to the sign-in, and its code is kept', async ({ openPhone }) => {
  const phone = await openPhone();
  phone.sdks.reactNative.openLink('demo://app/LogIn/W%C3%A9');
  await phone.onRoute('Login');
  assert.equal(phone.sdks.asyncStorage.stored.get('promo'), '"Wé"');
});

road(
  "a guest leaves a page by the phone's back key",
  async ({ openPhone }) => {
    const phone = await openPhone();
    await phone.press('loginScreen:register');
    await phone.onRoute('Register');
    phone.sdks.reactNative.pressBackKey();
    await phone.onRoute('Landing');
  },
  { only: 'android' },
);

road('the analytics count a patient who shares the app', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  await phone.tab('Screen:more').click();
  await phone.press('Menu:share');
  await phone.until('the analytics event', () =>
    phone.callsOf('NativeRNFBTurboAnalytics.logEvent').find(([name]) => name === 'share'),
  );
});
