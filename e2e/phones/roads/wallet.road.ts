import assert from 'node:assert/strict';
import type { PatientProfile } from '@/records';
import { yousef } from '../../support/Wizard';
import { road } from '../road';

road(
  "a patient tops up by card, and the app never holds the card's number",
  async ({ openPhone, api }) => {
    const phone = await openPhone({ as: yousef });
    const { stripe, reactNative } = phone.sdks;
    const [expired, good] = ['4000000000008004', '4242424242424242'];

    const { store } = phone.app.require<{
      store: { getState(): { statusBarReducer: { statusBarColor: string } } };
    }>('src/store/store.ts');
    const stripIs = (color: string) =>
      phone.until(`a ${color} strip`, () => store.getState().statusBarReducer.statusBarColor === color);

    async function openCardPage() {
      await phone.press('Wallet:addCredit');
      await phone.press('Wallet:creditCard');
      await phone.until('the card field', stripe.field);
      await phone.role('radio', '25 $').click();
    }

    await phone.open('Wallet');
    await openCardPage();
    await stripIs('#457C9D');
    await phone.press('AppointmentWizard:payNow');
    await phone.see('Wallet:creditDetails');
    stripe.typeCard(expired);
    await phone.wait(0);
    await phone.press('AppointmentWizard:payNow');
    const decline = await phone.until('an alert', () => reactNative.alerts[0]);
    assert.equal(decline.message, phone.t('Wallet:stripeExpired'));
    await phone.press('Generic:goBack');

    await openCardPage();
    stripe.typeCard(good);
    await phone.wait(0);
    await phone.press('AppointmentWizard:payNow');
    await phone.see('Wallet:addCreditSuccess');
    await phone.text(`179.5 ${phone.t('Wallet:lyd')}`).waitFor();
    await stripIs('#FFFFFF');

    const { user } = await api<PatientProfile>(yousef, 'GET', '/api/patient/profile/');
    assert.equal(user.balance, 8 + 25);
    assert.doesNotMatch(JSON.stringify(store.getState()), new RegExp(`${expired}|${good}`));
  },
  { causes: [/Request refused:', 400/] },
);
