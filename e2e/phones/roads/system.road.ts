import assert from 'node:assert/strict';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road('the notice of a lost network shows and goes', async ({ openPhone }) => {
  const phone = await openPhone();
  phone.sdks.netInfo.report(false);
  await phone.see('Generic:noInternet');
  phone.sdks.netInfo.report(true);
  await phone.gone('Generic:noInternet');
});

road('a promotion link keeps its code and leads to the sign-in', async ({ openPhone }) => {
  const phone = await openPhone();
  phone.sdks.reactNative.openLink('demo://app/LogIn/W%C3%A9');
  await phone.onRoute('Login');
  assert.equal(phone.sdks.asyncStorage.stored.get('promo'), '"Wé"');
});

road(
  'the back key leaves a page',
  async ({ openPhone }) => {
    const phone = await openPhone();
    await phone.press('loginScreen:register');
    await phone.onRoute('Register');
    phone.sdks.reactNative.pressBackKey();
    await phone.onRoute('Landing');
  },
  { only: 'android' },
);

road('sharing the app is counted', async ({ openPhone }) => {
  const phone = await openPhone({ as: demoAccounts.patient });
  await phone.tab('Screen:more').click();
  await phone.press('Menu:share');
  await phone.until('the analytics event', () =>
    phone.callsOf('NativeRNFBTurboAnalytics.logEvent').find(([name]) => name === 'share'),
  );
});
