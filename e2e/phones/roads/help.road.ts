import assert from 'node:assert/strict';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road(
  'support gets the phone number of a patient who asks for help, until the sign-out',
  async ({ openPhone, os }) => {
    const phone = await openPhone({ as: demoAccounts.patient });
    const calls = (method: string) => phone.callsOf(`RNFreshchatSdk.${method}`);
    const given = async (method: string) =>
      (await phone.until(method, () => calls(method)[0]))[0] as Record<string, unknown>;

    await phone.tab('loginScreen:help').click();
    await phone.press('Menu:FAQs');
    const { tags, filterType } = await given('showFAQsWithOptions');
    assert.deepEqual(JSON.stringify([tags, filterType]), '[["premium"],"category"]');
    await phone.press('Menu:chat');
    assert.equal((await given('showConversationsWithOptions')).filteredViewTitle, 'Premium Support');
    assert.equal((await given('setUser')).phone, demoAccounts.patient.phone);
    assert.equal(calls('init').length, 1);
    assert.equal(
      calls('setPushRegistrationToken')[0]?.[0],
      `played-${os === 'ios' ? 'apple' : 'push'}-token`,
    );

    await phone.tab('Screen:more').click();
    await phone.press('Menu:logout');
    await phone.until('the reset', () => calls('resetUser').length);
  },
);
